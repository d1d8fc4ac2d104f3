// Saves the player without being asked: every ten seconds on this device.
#pragma once

#include <string>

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

// Whether skills are cast by themselves, remembered for each account and game server on this device.
class AutoSkillUseClientSaveLoadSystem {
 public:
  std::string GetPlayerPrefKey() const;
  void OnFirstSetAutoSkillUse();  // when play begins
  void OnUseAutoSkill();
  void OnNotUseAutoSkill();
};

}  // namespace Tessera
