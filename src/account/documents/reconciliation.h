// Decides at the start which copy of a document is played: the one on this device or the one on the server.
// Of the account's document it is the one that was changed more often. Of the player's progress it is the one
// that grew out of the other. Only when both have gone their own ways does the player choose; what is refused
// is kept, and what was paid for in it is delivered again.
#pragma once

#include <memory>

#include "account/documents/daily_backup.h"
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
  CompareServerClientPlayerDataSystem();
  ~CompareServerClientPlayerDataSystem();
  void OnCompareData();

 private:
  Routine Compare();
  // Whatever else plays the account has saved and ended before. Without a usable copy the game is ending.
  Routine LoadServerCopy();
  Routine EndOtherRun();
  // Ends the game when the account has changed between devices too often.
  Routine GuardDeviceChange();
  RoutineHandle comparing_;
  ServerFirestoreTotalUserInfoLoadSystem deviceChangeLoad_;
  enum class Change { Unasked, Allowed, Refused } change_ = Change::Unasked;
  std::unique_ptr<PlayerData> local_;
  RefusedProgressSave refusedSave_;
};

}  // namespace Tessera
