// The joystick under the player's finger. It appears where the finger touches the screen. The hero walks in
// the direction in which the finger moves it, and attacks once the finger is lifted.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class DynamicJoystick : public UIBase {
 public:
  static constexpr std::string_view kLayout = "JoystickUI";
  WIDGETS(ButtonEnum, Button_Touch_Area)
  WIDGETS(GetObjectEnum, Get_Background, Get_Handle)

  void OnInit();
  // Releases the joystick without an attack. Call before hiding it.
  void OnPointerOff();

 private:
  void OnPointerDown();
  void OnDrag(Vec2 finger);
  void OnPointerUp();
  void ShowBackground(bool isShown);

  bool isUseHandle_ = false;  // the player is holding the joystick
  bool hasPlace_ = false;     // `centre_` is set for this touch
  Vec2 centre_;               // of the background
  RoutineHandle customMoveHandle_;
};

// Decides when the joystick can be used.
class JoystickSystem : public Component {
 public:
  // Creates the joystick, hidden.
  void OnInit();
  void SetJoystick();
  void OnJoystickOpen();
  // Also releases the joystick if it is held.
  void OnJoystickClose();
  // Hides the joystick while a menu is open, even if OnJoystickOpen() is called meanwhile.
  void SetCovered(bool isCovered);

 private:
  void Refresh();
  bool isWanted_ = false, isCovered_ = false;
  Handle<DynamicJoystick> joystick_;
};

}  // namespace Tessera
