// What the contents remember while the game runs: choices on their screens, opponents and the server's day
// records.
#pragma once

#include <optional>
#include <string>

#include "battle/units/battle_data.h"
#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/tracked.h"

namespace Tessera {

class PlayerEntity;

// The arena's and the world boss's counts of a day as the database keeps them.
struct ArenaServerRecordData {
  int DailyPlayCount = 0;
  std::string LastPlayDate;
  RECORD_FIELDS(DailyPlayCount, LastPlayDate)
};
struct WorldBossServerRecordData {
  std::string Today;
  int TodayFreeAttackCount = 0;
  RECORD_FIELDS(Today, TodayFreeAttackCount)
};

struct ContentContainer {
  bool IsTowerAutoPlay = false;
  std::string StorySelectedEpisodeKey;
  std::string SelectedWantedAreaKey;
  int SelectedWantedMissionIndex = 0;
  WorldBossServerRecordData WorldBossServerRecordUseData;
  DateTime WorldBossServerLoadDateTime;  // server time
  OrderedMap<int, Handle<PlayerEntity>> WorldBossPatternCapturePlayerEntDic;
  std::string ArenaChallengePlayerPlayfabId;
  Handle<PlayerEntity> ArenaOtherPlayerEnt;
  std::optional<ArenaServerRecordData> ArenaServerRecordUseData;
  OrderedMap<std::string, OnlineBattleData> PlayerOnlineBattleDataDic;  // by the player's back-end id
  Handle<PlayerEntity> DungeonBattleOtherPlayerEnt;
};

}  // namespace Tessera
