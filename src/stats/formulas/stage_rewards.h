// Rewards that depend on the stage: for a kill, for the time the player was away, and for the lucky wheel.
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
// Sets gold and experience to the amounts of the stage level. The stage's reward pack only names them.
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
// Returns the rewards for `count` kills. Amounts are multiplied by their chances; only treasure boxes are
// rolled.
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
