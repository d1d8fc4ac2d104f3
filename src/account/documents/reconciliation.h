// Decides at the start which copy of a document is used: the one on this device or the one on the server. For
// the account's document, that is the copy with the higher version. For the player's progress, it is the copy
// that is based on the other. If both copies have changed independently, the player chooses. The copy that he
// rejects is backed up, and purchases that only it contains are delivered again.
#pragma once

#include <memory>

#include "account/documents/daily_backup.h"
#include "account/documents/device_change.h"
#include "engine/routine.h"

namespace Tessera {

// Chooses the copy of the account's document, then sets DataManager::IsDoneLoadUserInfoData.
class CompareServerClientUserInfoSystem {
 public:
  void OnCompareData();

 private:
  RoutineHandle comparing_;
};

// Chooses between this device's and the server's copy of the player's progress, then sets
// DataManager::IsDoneLoadPlayerData. If the change of device is refused, the game ends.
class CompareServerClientPlayerDataSystem {
 public:
  CompareServerClientPlayerDataSystem();
  ~CompareServerClientPlayerDataSystem();
  void OnCompareData();

 private:
  Routine Compare();
  // Calls EndOtherRun and loads the server's copy, until this succeeds or the player quits.
  Routine LoadServerCopy();
  Routine EndOtherRun();
  // Ends the game if the account may not change to this device yet.
  Routine GuardDeviceChange();
  RoutineHandle comparing_;
  ServerFirestoreTotalUserInfoLoadSystem deviceChangeLoad_;
  enum class Change { Unasked, Allowed, Refused } change_ = Change::Unasked;
  std::unique_ptr<PlayerData> local_;
  RefusedProgressSave refusedSave_;
};

}  // namespace Tessera
