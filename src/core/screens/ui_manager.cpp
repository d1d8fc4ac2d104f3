#include "core/screens/ui_manager.h"

#include <algorithm>

#include "core/screens/screen_table.h"
#include "engine/canvas/layouts.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_screens.h"
#include "quests/quest_screens.h"
#include "skills/skill_screens.h"
#include "stats/stat_screens.h"

namespace Tessera {

namespace {

// Keeps the screens in the order of their layers, the one that opened last in front.
class ScreenPlace : public Component {
 public:
  explicit ScreenPlace(ScreenLayer layer) : layer_(layer) {}
  void OnEnable() override { ToFront(); }
  void ToFront() {
    int place = 0;
    for (const SceneObject* screen : Object().Parent()->Children()) {
      const auto* other = screen->Get<ScreenPlace>();
      if (other != this && (!other || other->layer_ <= layer_)) ++place;  // the joystick lies below all
    }
    Object().SetSiblingIndex(place);
  }

 private:
  ScreenLayer layer_;
};

}  // namespace

void UIManager::BringToFront(SceneObject& screen) {
  screen.Get<ScreenPlace>()->ToFront();
}

void UIManager::OnInit() {
  if (IsDone) return;
  for (int layer = 0; layer < EnumCount<ScreenLayer>(); ++layer)
    for (const ScreenRow& row : ScreenTable()) {
      if (int(row.layer) != layer) continue;
      SceneObject& screen = Layouts::Create(EnumName(row.value), &Object());
      if (row.layer >= ScreenLayer::PowerSave) Layouts::MoveToLayer(screen, CanvasLayer::Overlay);
      screen.SetActive(false);
      screen.Add<ScreenPlace>(row.layer);
      row.add(*this, screen);
      UIObjectDic[row.value] = &screen;
    }
  JoystickSys = &Object().Add<JoystickSystem>();
  JoystickSys->OnInit();
  for (const ScreenRow& row : ScreenTable()) Guarded(EnumName(row.value), [&] { row.init(*this); });
  IsDone = true;
}

void UIAndroidBackButtonCloseSystem::OnUseStack() {
  if (stack_.empty()) return;
  const Action close = stack_.back();  // it takes itself off the stack while it runs
  close();
}

void UIOnlyOnePopupSystem::OnSetOnlyOnePopup(UIPrefabs selectUiObjectType) {
  if (selectUiObjectType == currentOpenObject_) return;
  const UIPrefabs before = std::exchange(currentOpenObject_, selectUiObjectType);
  UIManager& screens = UIManager::GetInstance();
  if (before == UIPrefabs::None || !screens.UIObjectDic[before]->IsActive()) return;
  std::ranges::find(ScreenTable(), before, &ScreenRow::value)->close(screens);
}

void UIClearSystem::OnBattleMapToTownMapUIClear() {
  UIManager::GetInstance().GlobalMenuUIMgr->OnMenuAllClose();
  UIManager::GetInstance().JoystickSys->OnJoystickOpen();
}

void UIClearSystem::OnPrisonUIClear() {
  UIManager& screens = UIManager::GetInstance();
  screens.JoystickSys->OnJoystickOpen();
  screens.StageInfoUIMgr->OnOpenUI();
  screens.BuffMiniInventoryUIMgr->OnCloseUI();
  screens.GuideQuestUIMgr->OnCloseUI();
  screens.MainIconUIMgr->OnCloseUI();
  screens.ActiveSkillUIMgr->OnCloseUI();
}

}  // namespace Tessera
