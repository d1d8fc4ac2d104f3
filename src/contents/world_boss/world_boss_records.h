// The player's saved progress against the world boss.
#pragma once

#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

struct WorldBossRewardRowData {
  int LeaderboardVersion = -1;
  std::string ClaimDate;
  int TargetRank = 0;
  bool IsClaim = false;
  RECORD_FIELDS(LeaderboardVersion, ClaimDate, TargetRank, IsClaim)
};

struct WorldBossLocalRecordData {
  int LeaderboardVersion = -1;  // number of the season that BestDamage is from
  std::string Today;
  double BestDamage = 0;
  int TodayFreeAttackCount = 0;
  OrderedMap<int, int> FreeAttackCountDic;  // key: the season; value: its free fights
  OrderedMap<int, int> PaidAttackCountDic;
  std::vector<WorldBossRewardRowData> RewardList;
  RECORD_FIELDS(LeaderboardVersion, Today, BestDamage, TodayFreeAttackCount, FreeAttackCountDic,
                PaidAttackCountDic, RewardList)
};

}  // namespace Tessera
