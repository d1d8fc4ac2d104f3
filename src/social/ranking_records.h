// Rankings: the boards, what was loaded of them and the player's own places.
#pragma once

#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "services/playfab.h"

namespace Tessera {

// ArenaPrev, WorldBossPrev and StageAround are only kept here, the others have a board on the back end.
NAMED_ENUM(LeaderboardEnum, None, Arena, ArenaPrev, StageAround, Stage, Tower, SingleCombat, Class, Level,
           WorldBoss, TierB, TierA, TierS, Power, Deal, WorldBossPrev)

// The player's place on one board.
struct MyRankingRowData {
  int Ranking = 0;  // 0 when not known
  int Point = 0;
  DateTime LastLoad;  // device clock
  int Version = 0;    // the season
};

// A season's result, saved with the player.
struct MyRankRecordRowData {
  int SeasonVersion = 0;
  int MyRanking = 0;
  int Point = 0;
  bool IsClaimReward = false;
  bool IsDueDate = false;
  RECORD_FIELDS(SeasonVersion, MyRanking, Point, IsClaimReward, IsDueDate)
};

// What was loaded of the boards. Lasts as long as the game runs.
struct LeaderboardContainer {
  using Entries = std::vector<PlayerLeaderboardEntry>;
  Entries StageRankingList;
  OrderedMap<int, Entries> StageTierRankingDic;
  OrderedMap<int, DateTime> StageTierRankingLoadDateTimeDic;
  OrderedMap<LeaderboardEnum, DateTime> LeaderboardLoadTimeDic;
  Entries ArenaRankingList;
  Entries TowerRankingList;
  Entries WorldBossRankingList;
  Entries StageAroundRankingList;
  Entries DealRankingList;
  OrderedMap<LeaderboardEnum, int> LeaderboardVersionDic;
  OrderedMap<LeaderboardEnum, MyRankingRowData> MyRankingDic;
};

}  // namespace Tessera
