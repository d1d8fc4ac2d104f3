// Daily rewards for the player's rank in his tier. The rank that counts is loaded when the day begins or, if
// the game isn't running then, at the next start.
#pragma once

#include <optional>
#include <vector>

#include "battle/stage/stage_table.h"
#include "items/item_records.h"

namespace Tessera {

// Loads and stores the rank that counts today. Repeats the request until the back end answers.
void LoadTodaysRank();

namespace RankingStageTierRewardSystem {
// The reward for today's rank; nullptr if there is none to claim.
const StageTierRewardInfo* GetTodayRewardInfo();
int GetTodayRanking();  // 0 if there is none
// Gives today's reward and returns its items; nullopt if there is none to claim.
std::optional<ItemList> OnClaim();
// All rewards of a tier, the best rank first.
std::vector<const StageTierRewardInfo*> GetRewardInfoList(int tier);
}  // namespace RankingStageTierRewardSystem

}  // namespace Tessera
