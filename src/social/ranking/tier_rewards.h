// The place on the board of the player's tier, as it stands when the day begins, earns the day's reward.
#pragma once

#include <optional>
#include <vector>

#include "battle/stage/stage_table.h"
#include "items/item_records.h"

namespace Tessera {

// Files the place with which a day begins. Asks again while the back end doesn't answer.
void AskForStageReward();

namespace RankingStageTierRewardSystem {
// What today's place earns; nullptr when nothing waits.
const StageTierRewardInfo* GetTodayRewardInfo();
int GetTodayRanking();  // 0 when there is none
// Gives it, once.
std::optional<ItemList> OnClaim();
// All places that earn something in a tier, the best first.
std::vector<const StageTierRewardInfo*> GetRewardInfoList(int tier);
}  // namespace RankingStageTierRewardSystem

}  // namespace Tessera
