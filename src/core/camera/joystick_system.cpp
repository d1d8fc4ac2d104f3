#include "core/camera/joystick_system.h"

namespace Tessera {

void JoystickSystem::OnInit() {
  SetJoystick();
  OnJoystickClose();
}

void JoystickSystem::SetJoystick() {}

void JoystickSystem::OnJoystickOpen() {
  if (joystickUI_) joystickUI_->SetActive(true);
}

void JoystickSystem::OnJoystickClose() {
  if (joystickUI_) joystickUI_->SetActive(false);
}

}  // namespace Tessera
