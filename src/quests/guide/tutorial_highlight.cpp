#include "quests/guide/tutorial_highlight.h"

#include <utility>

#include "core/screens/ui_manager.h"
#include "engine/object_view.h"
#include "engine/scene_object.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/joystick.h"
#include "quests/guide/dialogue.h"

namespace Tessera {

void GuideTutorialUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Quest_Click].OnClick.Add(
      {this, &GuideTutorialUIManager::OnQuestButtonClick});
  ButtonUIDic[ButtonEnum::Get_Black_Wall].OnClick.Add({this, &GuideTutorialUIManager::OnWallClick});
  ButtonUIDic[ButtonEnum::Button_Quest_Click].SetActive(false);
}

void GuideTutorialUIManager::OnSetScreenArea(SceneObject& element, std::string_view guideQuestKey) {
  Handle<SceneObject>& known = TutorialAreaDic[guideQuestKey];
  if (!known) known = &element;
}

void GuideTutorialUIManager::OnOpenTutorialBoxUI(std::string_view guideQuestKey) {
  const Handle<SceneObject>* element = TutorialAreaDic.Find(guideQuestKey);
  Screen<JoystickSystem>().OnJoystickClose();
  ButtonUIDic[ButtonEnum::Button_Quest_Click].SetActive(false);
  ShowScreen(*this);
  framed_ = element ? *element : Handle<SceneObject>();
  RestartRoutine(framing_, OnSetScreenAreaOn(), this);
}

void GuideTutorialUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  framing_.Stop();
  rewardPackKey_.clear();
  ButtonUIDic[ButtonEnum::Button_Quest_Click].SetActive(false);
  HideScreen(*this);
  Screen<JoystickSystem>().OnJoystickOpen();
}

void GuideTutorialUIManager::OnStartTutorial(std::string_view tutorialKey) {
  const TutorialInfo* info = TutorialSTO::GetInstance().TutorialInfoDic.Find(tutorialKey);
  if (!info) return;
  Screen<DialogueUIManager>().OnOpenGuideUI({info->Dialog_Key}, [this, info] {
    OnOpenTutorialBoxUI(info->Blind_Key);
    rewardPackKey_ = info->Reward_Package_Key;
  });
}

// The frame follows the button, because menus slide in and lists move. The screen closes when the button
// disappears.
Routine GuideTutorialUIManager::OnSetScreenAreaOn() {
  constexpr double kMargin = 5;
  SceneObject& area = ButtonUIDic[ButtonEnum::Button_Quest_Click].Object();
  co_await NextFrame();
  if (!framed_) co_return;
  for (; framed_ && framed_->IsActive(); co_await NextFrame()) {
    const Vec2 place = CanvasPlace(*framed_) - Vec2{kMargin, kMargin};
    if (area.Position() != place) area.SetPosition(place);
    if (area.View() && framed_->View())
      area.View()->SetSize(framed_->View()->Size() + Vec2{2 * kMargin, 2 * kMargin});
    if (!area.IsActiveSelf()) area.SetActive(true);
  }
  OnCloseUI();
}

void GuideTutorialUIManager::OnQuestButtonClick() {
  const std::string reward = std::exchange(rewardPackKey_, "");
  OnCloseUI();
  if (Button* button = framed_ ? framed_->Get<Button>() : nullptr) button->Tap();
  if (!reward.empty())
    Alert::ItemGet::ToastPop(ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(reward));
}

// If there is no button to press, any tap closes the screen.
void GuideTutorialUIManager::OnWallClick() {
  if (!ButtonUIDic[ButtonEnum::Button_Quest_Click].Object().IsActiveSelf()) OnCloseUI();
}

}  // namespace Tessera
