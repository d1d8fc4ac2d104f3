// What stages pay: for one kill, for many at once while the player was away, and for some contents.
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
// Gold and experience of packs are only marks: the stage decides their amounts.
void OnConvertGoldAndExp(ItemList& list, int stageLevel);
// By the player's present gains.
void OnCalculateGoldAndExpByGetPer(ItemList& list);
// By the lasting gains, without buffs that run for a while.
void OnCalculateIdleGoldAndIdleExpByGetPer(ItemList& list);
void OnCalculateStonesByGetChance(ItemList& list);
}  // namespace StageRewardConvertSystem

namespace CalculationStageRewardItemSystem {
ItemList GetStageOneMonsterRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                      int stageLevel);
// `count` kills: expected amounts instead of throws of the dice.
ItemList GetStageMonsterPerIdleRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                          int stageLevel, int count);
}  // namespace CalculationStageRewardItemSystem

namespace IdleRewardSystem {
ItemList GetIdleRewardPackageByTotalMinutes(int minutes);
}  // namespace IdleRewardSystem

namespace CalculationSpinKingStageGoldRewardSystem {
// Gold of the highest stage reached, times `factor`.
ItemList GetClearStageGoldRewardPerAndMonsterCountAmount(float factor);
}  // namespace CalculationSpinKingStageGoldRewardSystem

}  // namespace Calculation

}  // namespace Tessera
