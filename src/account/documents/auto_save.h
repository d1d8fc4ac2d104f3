// Saves the player without being asked: every ten seconds on this device, and at once after what counts. When
// that fails the player is told, once for as long as it goes on, and plays on.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class ClientAutoSaveSystem {
 public:
  void OnAutoSaveStart();
  void OnStopAutoSave();
  // The next automatic save comes with the next frame, but never two within a second: for what was paid, won
  // or left to chance. Ending the game must neither lose it nor give it another try.
  void OnSaveSoon() { isHurried_ = true; }
  // Both documents at once. Returns when they are on disk, after a few seconds at the latest; false when they
  // aren't.
  bool OnManualSave();

 private:
  Routine SaveOnAndOn();
  void TellWhenSavesFail();

  bool isHurried_ = false;
  bool isTold_ = false;
  RoutineHandle autoSaveHandle_;
};

}  // namespace Tessera
