#include "core/events/button_repeat.h"

#include "core/events/update_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/input.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// Waits for the next frame in which the state of the touches is up to date. After a delay, the game catches
// up with frames in which it may not be. If they counted, a short tap could repeat the click.
auto NextHeldFrame() {
  return Until([] { return GameInput().IsTouchCurrent; });
}

}  // namespace

void UpdateButtonRepeatSystem::OnStartRepeat(Button& repeatButton) {
  OnStopRepeat();  // stops a button that another finger holds
  currentRepeatButton_ = repeatButton;
  repeatButton.SetClickedByHold(false);
  RestartRoutine(repeatHandle_, Repeat());
}

void UpdateButtonRepeatSystem::OnRelease(const Button& button) {
  if (currentRepeatButton_.Get() == &button) OnStopRepeat();
}

Routine UpdateButtonRepeatSystem::Repeat() {
  constexpr int kFramesBeforeRepeat = 15;
  for (int frame = 0; frame < kFramesBeforeRepeat; ++frame) co_await NextHeldFrame();
  UpdateManager::GetInstance().IsButtonRepeatPlay = true;
  if (currentRepeatButton_)
    if (auto* repeat = currentRepeatButton_->Object().Get<ButtonRepeatComponent>()) repeat->OnHeld();
  while (currentRepeatButton_ && currentRepeatButton_->IsActive()) {
    currentRepeatButton_->SetClickedByHold(true);
    currentRepeatButton_->Click();
    co_await NextHeldFrame();
  }
  OnStopRepeat();
}

void UpdateButtonRepeatSystem::OnStopRepeat() {
  UpdateManager::GetInstance().IsButtonRepeatPlay = false;
  if (currentRepeatButton_)
    if (auto* repeat = currentRepeatButton_->Object().Get<ButtonRepeatComponent>()) repeat->OnRelease();
  repeatHandle_.Stop();
}

}  // namespace Tessera
