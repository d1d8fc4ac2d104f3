// Decides at the start which copy of a document is played: the one on this device or the one on the server.
// The one with more saves wins; a newer copy of the player's progress from elsewhere is taken only after
// asking.
#pragma once

#include "account/documents/device_change.h"
#include "engine/routine.h"

namespace Tessera {

// Ends by setting DataManager::IsDoneLoadUserInfoData.
class CompareServerClientUserInfoSystem {
 public:
  void OnCompareData();

 private:
  RoutineHandle comparing_;
};

// For the chosen game server; ends by setting DataManager::IsDoneLoadPlayerData. A refusal ends the game.
class CompareServerClientPlayerDataSystem {
 public:
  void OnCampareData();

 private:
  Routine Compare();
  RoutineHandle comparing_;
  ServerFirestoreTotalUserInfoLoadSystem deviceChangeLoad_;
};

}  // namespace Tessera
