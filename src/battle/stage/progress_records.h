// How far the player got in the main world, and what his place there earned.
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

struct MainStagePlayData {
  int StageLevel = 1;      // the highest reached, not yet won
  int PlayStageLevel = 1;  // the one being played
  int QuickIdleRewardDailyCount = 0;
  RECORD_FIELDS(StageLevel, PlayStageLevel, QuickIdleRewardDailyCount)
};

// The player's place on a tier's ranking on one day, which pays a reward.
struct StageDailyRewardRowData {
  std::string Today;
  bool IsClaim = false;
  int RewardStageLevel = 0;
  int TierLevel = 0;
  int Ranking = 0;
  RECORD_FIELDS(Today, IsClaim, RewardStageLevel, TierLevel, Ranking)
};

}  // namespace Tessera
