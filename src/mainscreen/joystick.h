// The joystick under the player's finger. It appears where the finger goes down, the hero walks in its
// direction until the finger lifts, and then strikes.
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
  // Lets go without a strike, for whoever takes the joystick away.
  void OnPointerOff();

 private:
  void OnPointerDown();
  void OnDrag(Vec2 finger);
  void OnPointerUp();
  void ShowBackground(bool isShown);

  bool isUseHandle_ = false;  // a touch that began here is in progress
  bool hasPlace_ = false;     // the background stands where the finger went down
  Vec2 centre_;               // of the background
  RoutineHandle customMoveHandle_;
};

// Shows the joystick, and takes it away while a menu is open, the stage changes or the hero can't move.
class JoystickSystem : public Component {
 public:
  // Creates the joystick, hidden.
  void OnInit();
  void SetJoystick();
  void OnJoystickOpen();
  // Lets go of a joystick that is being held, too.
  void OnJoystickClose();
  // A menu lies over the fight: whatever the stage wants, the joystick waits until it has closed.
  void SetCovered(bool isCovered);

 private:
  void Refresh();
  bool isWanted_ = false, isCovered_ = false;
  Handle<DynamicJoystick> joystick_;
};

}  // namespace Tessera
