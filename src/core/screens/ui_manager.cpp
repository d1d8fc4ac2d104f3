#include "core/screens/ui_manager.h"

#include <algorithm>

#include "core/events/update_manager.h"
#include "core/screens/screen_place.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// Returns the open screens of these layers, from back to front.
std::vector<Handle<SceneObject>> OpenScreens(ScreenLayer lowest, ScreenLayer highest) {
  std::vector<Handle<SceneObject>> open;
  for (SceneObject* screen : UIManager::GetInstance().Object().Children()) {
    const auto* place = screen->IsActive() ? screen->Get<ScreenPlace>() : nullptr;
    if (place && lowest <= place->ShownLayer() && place->ShownLayer() <= highest) open.emplace_back(screen);
  }
  return open;
}

}  // namespace

void UIManager::RaiseScreenOf(SceneObject& window, bool isRaised) {
  if (auto* place = window.GetInParents<ScreenPlace>()) place->Raise(isRaised);
}

void UIManager::BringToFront(SceneObject& screen) {
  if (auto* place = screen.Get<ScreenPlace>()) place->ToFront();
  AndroidBackButtonCloseSys.OnRaise(screen);
}

void UIManager::OpenBehindPopups(const Action& open) {
  const auto popups = OpenScreens(ScreenLayer::Popup, ScreenLayer::Popup);
  open();
  for (const auto& screens : {popups, OpenScreens(ScreenLayer::PowerSave, ScreenLayer::LiveNotice)})
    for (const Handle<SceneObject>& screen : screens)
      if (screen && screen->IsActive()) BringToFront(*screen);
}

void UIManager::SetLayerOf(SceneObject& screen, ScreenLayer layer) {
  if (auto* place = screen.Get<ScreenPlace>()) place->MoveTo(layer);
}

SceneObject& UIManager::CreateInFrontOf(SceneObject& widget, std::string_view layout) {
  const auto* place = widget.GetInParents<ScreenPlace>();
  const ScreenLayer layer = place ? place->ShownLayer() : ScreenLayer::Popup;
  SceneObject& object = Layouts::Create(layout, &Object(), /*isActive=*/false);
  // In the menu layer, the bar at the lower edge of the screen would cover part of an object that is created
  // for one of the menu's lowest buttons.
  object.Add<ScreenPlace>(layer == ScreenLayer::Menu ? ScreenLayer::Bar : layer);
  object.SetActive(true);
  return object;
}

void UIManager::SetLayerVisible(ScreenLayer layer, bool isVisible) {
  for (SceneObject* screen : Object().Children())
    if (const auto* place = screen->Get<ScreenPlace>(); place && place->Layer() == layer)
      screen->SetVeiled(!isVisible);
}

SceneObject& UIManager::Object() {
  if (!object_) {
    object_ = &SceneObject::Create("UIManager");
    object_->KeepAcrossScenes();
  }
  return *object_;
}

Routine UIManager::OnInit(std::span<const ScreenRow> rows) {
  if (IsDone) co_return;
  constexpr int kCreatedAtOnce = 16, kInitialisedPerFrame = 30;  // per frame, so that the title keeps moving
  int done = 0;
  for (int layer = 0; layer < EnumCount<ScreenLayer>(); ++layer)
    for (const ScreenRow& row : rows) {
      if (int(row.layer) != layer) continue;
      SceneObject& screen = Layouts::Create(row.layout, &Object(), /*isActive=*/false);
      if (row.layer >= ScreenLayer::PowerSave) Layouts::MoveToLayer(screen, CanvasLayer::Overlay);
      screen.Add<ScreenPlace>(row.layer);
      row.add(screen);
      if (++done % kCreatedAtOnce == 0) co_await NextFrame();
    }
  for (const ScreenRow& row : rows) {
    Guarded(row.layout, row.init);
    if (++done % kInitialisedPerFrame == 0) co_await NextFrame();
  }
  IsDone = true;
}

void UIAndroidBackButtonCloseSystem::OnAddStack(Action close) {
  std::erase(stack_, close);
  stack_.push_back(std::move(close));
  // Otherwise a held button would keep spending behind the screen that opens.
  UpdateManager::GetInstance().ButtonRepeatSys.OnStopRepeat();
  SoundManager::GetInstance().VolumeSys.SetBelowWindow(true);
}

void UIAndroidBackButtonCloseSystem::OnRemoveStack(const Action& close) {
  std::erase(stack_, close);
  SoundManager::GetInstance().VolumeSys.SetBelowWindow(IsHaveStack());
}

void UIAndroidBackButtonCloseSystem::OnRaise(const SceneObject& screen) {
  const void* owner = dynamic_cast<const void*>(screen.Get<UIBase>());
  if (owner)
    std::ranges::stable_partition(stack_, [owner](const Action& close) { return !close.IsOf(owner); });
}

void UIAndroidBackButtonCloseSystem::OnUseStack() {
  if (stack_.empty()) return;
  const Action close = stack_.back();  // a copy: the action removes itself from the stack
  close();
}

void UIOnlyOnePopupSystem::Set(SceneObject& menu, Action close) {
  if (open_ == &menu) return;
  const Handle<SceneObject> before = std::exchange(open_, &menu);
  const Action closeBefore = std::exchange(close_, std::move(close));
  if (before && before->IsActive()) closeBefore();
}

}  // namespace Tessera
