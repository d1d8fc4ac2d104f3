#include "core/events/button_repeat.h"

#include "core/events/update_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/scene_object.h"

namespace Tessera {

void UpdateButtonRepeatSystem::OnStartRepeat(Button& repeatButton) {
  currentRepeatButton_ = repeatButton;
  RestartRoutine(repeatHandle_, Repeat());
}

Routine UpdateButtonRepeatSystem::Repeat() {
  constexpr int kFramesBeforeRepeat = 15;
  for (int frame = 0; frame < kFramesBeforeRepeat; ++frame) co_await NextFrame();
  while (currentRepeatButton_ && currentRepeatButton_->IsActive()) {
    currentRepeatButton_->Click();
    co_await NextFrame();
  }
  OnStopRepeat();
}

void UpdateButtonRepeatSystem::OnStopRepeat() {
  if (currentRepeatButton_) {
    if (auto* repeat = currentRepeatButton_->Object().Get<ButtonRepeatComponent>()) repeat->OnRelease();
    UpdateManager::GetInstance().IsButtonRepeatPlay = false;
  }
  repeatHandle_.Stop();
}

}  // namespace Tessera
