// Repeats the click of a button that has been held down for at least 15 frames.
#pragma once

#include "engine/routine.h"
#include "engine/tracked.h"

namespace Tessera {

class Button;

class UpdateButtonRepeatSystem {
 public:
  void OnStartRepeat(Button& repeatButton);
  // Stops the repeat when `button` is released, unless another finger already holds another button.
  void OnRelease(const Button& button);
  // Stops the repeat although the button is still held, for example because the player can't pay any more.
  void OnStopRepeat();

 private:
  Routine Repeat();
  Handle<Button> currentRepeatButton_;
  RoutineHandle repeatHandle_;
};

}  // namespace Tessera
