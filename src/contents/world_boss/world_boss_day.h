// The free fights of a day against the world boss. They are counted in the player's document and once more on
// the back end; where the two disagree the larger count holds, so that neither an old document nor another
// device brings any back. A new day begins when the hall is next entered.
//
//   // In a routine:
//   ServerWorldBossFirebaseRecordLoadSystem::OnLoadWait();
//   co_await Until(ServerWorldBossFirebaseRecordLoadSystem::IsComplete);
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

// As the back end keeps it.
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
// The first document of a player, and every new day.
void OnUpdateTodayWait();
}  // namespace ServerWorldBossFirebaseRecordSaveSystem

namespace WorldBossCheckSystem {
bool IsRemainFreeCount();
bool IsDifferentTodayByServerRecord();
bool IsDifferentTodayByLocalRecord();
}  // namespace WorldBossCheckSystem

namespace WorldBossFreePlayRecordSystem {
void OnSetLocalDataTodayUpdate();
// A count of another day, here or there, gives way to one of today.
void OnBeginDay();
void OnTakeLargerCount();
// A fight counts when it begins, whatever comes of it.
void OnWaitPlayDataRecordToServer();
bool IsComplete();
void OnPlayDataRecordToLocal();
int GetCurrentCount();
int GetRemainCount();
}  // namespace WorldBossFreePlayRecordSystem

}  // namespace Tessera
