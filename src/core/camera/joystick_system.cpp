#include "core/camera/joystick_system.h"

#include "engine/canvas/layouts.h"
#include "mainscreen/joystick.h"

namespace Tessera {

void JoystickSystem::OnInit() {
  SetJoystick();
  OnJoystickClose();
}

void JoystickSystem::SetJoystick() {
  SceneObject& object = Layouts::Create("JoystickUI", &Object());
  object.SetAsFirstSibling();  // every other screen takes a touch before it
  joystick_ = object.Add<DynamicJoystick>();
  joystick_->OnInit();
}

void JoystickSystem::OnJoystickOpen() {
  joystick_->Object().SetActive(true);
}

void JoystickSystem::OnJoystickClose() {
  joystick_->OnPointerOff();
  joystick_->Object().SetActive(false);
}

}  // namespace Tessera
