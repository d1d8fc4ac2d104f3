// Counts the free fights of a day against the world boss. The count is kept both in the player's document and
// on the back end. If they differ, the larger one holds, so that neither an old document nor another device
// brings fights back. WorldBossUIManager resets both counts on a new day.
//
//   // In a routine:
//   ServerWorldBossFirebaseRecordLoadSystem::OnLoadWait();
//   co_await Until(ServerWorldBossFirebaseRecordLoadSystem::IsComplete);
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

// The day's number of free fights, as the back end stores it.
struct WorldBossServerRecordData {
  std::string Today;
  int TodayFreeAttackCount = 0;
  RECORD_FIELDS(Today, TodayFreeAttackCount)
};

namespace ServerWorldBossFirebaseRecordLoadSystem {
void OnLoadWait();
bool IsComplete();
bool IsFailed();
}  // namespace ServerWorldBossFirebaseRecordLoadSystem

namespace ServerWorldBossFirebaseRecordSaveSystem {
// Stores a count of 0 for today on the back end.
void OnUpdateTodayWait();
}  // namespace ServerWorldBossFirebaseRecordSaveSystem

namespace WorldBossCheckSystem {
bool IsRemainFreeCount();
bool IsDifferentTodayByServerRecord();
bool IsDifferentTodayByLocalRecord();
}  // namespace WorldBossCheckSystem

namespace WorldBossFreePlayRecordSystem {
void OnSetLocalDataTodayUpdate();
// Resets the local count and the one on the back end, each only if it is from another day.
void OnBeginDay();
void OnTakeLargerCount();
// Counts a fight on the back end. Call before the fight, which counts however it ends.
void OnWaitPlayDataRecordToServer();
bool IsComplete();
void OnPlayDataRecordToLocal();
int GetCurrentCount();
int GetRemainCount();
}  // namespace WorldBossFreePlayRecordSystem

}  // namespace Tessera
