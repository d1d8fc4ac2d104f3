// Holding a button clicks it again and again: every frame, from the 15th after the press on.
#pragma once

#include "engine/routine.h"
#include "engine/tracked.h"

namespace Tessera {

class Button;

class UpdateButtonRepeatSystem {
 public:
  void OnStartRepeat(Button& repeatButton);
  // For the finger that leaves the button; another one may hold the next already.
  void OnRelease(const Button& button);
  // For whoever finds that the repeated action can't go on.
  void OnStopRepeat();

 private:
  Routine Repeat();
  Handle<Button> currentRepeatButton_;
  RoutineHandle repeatHandle_;
};

}  // namespace Tessera
