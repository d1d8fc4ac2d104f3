// Saves the player without being asked: every ten seconds on this device. When that fails the player is told,
// once for as long as it goes on, and plays on.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class ClientAutoSaveSystem {
 public:
  void OnAutoSaveStart();
  void OnStopAutoSave();
  // Both documents at once. Returns when they are on disk, after a few seconds at the latest; false when they
  // aren't.
  bool OnManualSave();

 private:
  Routine SaveOnAndOn();
  void TellWhenSavesFail();

  bool isTold_ = false;
  RoutineHandle autoSaveHandle_;
};

}  // namespace Tessera
