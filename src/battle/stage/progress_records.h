// The player's progress in the main stage, and his daily rewards from its ranking.
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

struct MainStagePlayData {
  int StageLevel = 1;      // the highest stage reached; not won yet
  int PlayStageLevel = 1;  // the stage being played
  int QuickIdleRewardDailyCount = 0;
  RECORD_FIELDS(StageLevel, PlayStageLevel, QuickIdleRewardDailyCount)
};

// The player's rank in a tier of the ranking on one day, and whether he has claimed the reward for it.
struct StageDailyRewardRowData {
  std::string Today;
  bool IsClaim = false;
  int RewardStageLevel = 0;
  int TierLevel = 0;
  int Ranking = 0;
  RECORD_FIELDS(Today, IsClaim, RewardStageLevel, TierLevel, Ranking)
};

}  // namespace Tessera
