// Decides at the start which copy of a document is played: the one on this device or the one on the server.
// Of the account's document it is the one with more saves. The player's progress is a different matter: as
// long as this device's contains the server's, it goes on. Otherwise both have gone their own ways, and the
// player chooses; what is refused is kept.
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
  // Ends the game when the account has changed between devices too often.
  Routine GuardDeviceChange();
  RoutineHandle comparing_;
  ServerFirestoreTotalUserInfoLoadSystem deviceChangeLoad_;
  bool isChangeAllowed_ = false;
};

}  // namespace Tessera
