// Saves the player without being asked: every ten seconds on this device.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class ClientAutoSaveSystem {
 public:
  void OnAutoSaveStart();
  void OnStopAutoSave();
  // Both documents at once. Returns when they are on disk, after a few seconds at the latest.
  void OnManualSave();

 private:
  RoutineHandle autoSaveHandle_;
};

}  // namespace Tessera
