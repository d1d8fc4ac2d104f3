// Rankings: the boards, their loaded entries and the player's own ranks.
#pragma once

#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "services/playfab.h"

namespace Tessera {

// ArenaPrev, WorldBossPrev and StageAround have no boards of their own on the back end: they are loaded from
// the boards Arena, WorldBoss and Stage. SingleCombat isn't used.
NAMED_ENUM(LeaderboardEnum, None, Arena, ArenaPrev, StageAround, Stage, Tower, SingleCombat, Class, Level,
           WorldBoss, TierB, TierA, TierS, Power, Deal, WorldBossPrev)

// The player's rank on one board.
struct MyRankingRowData {
  int Ranking = 0;  // 0 if the player isn't on the board or his rank isn't known
  int Point = 0;
  DateTime LastLoad;  // device clock
  int Version = 0;    // the season
};

// The result of an arena season, saved with the player.
struct MyRankRecordRowData {
  int SeasonVersion = 0;
  int MyRanking = 0;
  int Point = 0;
  bool IsClaimReward = false;
  bool IsDueDate = false;
  RECORD_FIELDS(SeasonVersion, MyRanking, Point, IsClaimReward, IsDueDate)
};

// The loaded entries and ranks. Not saved.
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
