// Rewards that depend on the stage: the loot of a kill, idle rewards, and the gold of the lucky wheel.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

struct StageInfo;  // battle/stage/stage_table.h

namespace Calculation {

namespace StageRewardConvertSystem {
int64_t GetStagePerToGold(int stageLevel);
int64_t GetStagePerToExp(int stageLevel);
// Replaces the amounts of gold and experience in the list with those for the stage level.
void OnConvertGoldAndExp(ItemList& list, int stageLevel);
// Multiplies gold and experience by the player's current bonuses, including temporary buffs.
void OnCalculateGoldAndExpByGetPer(ItemList& list);
// Multiplies gold and experience by the player's permanent bonuses, without temporary buffs.
void OnCalculateIdleGoldAndIdleExpByGetPer(ItemList& list);
void OnCalculateStonesByGetChance(ItemList& list);
}  // namespace StageRewardConvertSystem

namespace CalculationStageRewardItemSystem {
ItemList GetStageOneMonsterRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                      int stageLevel);
// Returns the rewards for `count` kills. Each amount is multiplied by the item's chance, so only the treasure
// boxes are random.
ItemList GetStageMonsterPerIdleRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                          int stageLevel, int count);
}  // namespace CalculationStageRewardItemSystem

namespace IdleRewardSystem {
ItemList GetIdleRewardPackageByTotalMinutes(int minutes);
}  // namespace IdleRewardSystem

namespace CalculationSpinKingStageGoldRewardSystem {
// Returns the gold of `factor` kills on the highest stage reached, with the player's permanent bonuses.
ItemList GetClearStageGoldRewardPerAndMonsterCountAmount(float factor);
}  // namespace CalculationSpinKingStageGoldRewardSystem

}  // namespace Calculation

}  // namespace Tessera
