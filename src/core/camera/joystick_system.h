// Shows the joystick that moves the hero, and takes it away while a menu is open, the stage changes or the
// hero can't move.
#pragma once

#include "engine/scene_object.h"

namespace Tessera {

class DynamicJoystick;

class JoystickSystem : public Component {
 public:
  // Creates the joystick, hidden.
  void OnInit();
  void SetJoystick();
  void OnJoystickOpen();
  // Lets go of a joystick that is being held, too.
  void OnJoystickClose();

 private:
  Handle<DynamicJoystick> joystick_;
};

}  // namespace Tessera
