// What stages pay: for one kill, for many at once while the player was away, and for some contents.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

struct StageInfo;  // battle/stage/stage_table.h

namespace Calculation {

class StageRewardConvertSystem {
 public:
  int64_t GetStagePerToGold(int stageLevel) const;
  int64_t GetStagePerToExp(int stageLevel) const;
  // Gold and experience of packs are only marks: the stage decides their amounts.
  void OnConvertGoldAndExp(ItemList& list, int stageLevel) const;
  // By the player's present gains.
  void OnCalculateGoldAndExpByGetPer(ItemList& list) const;
  // By the lasting gains, without buffs that run for a while.
  void OnCalculateIdleGoldAndIdleExpByGetPer(ItemList& list) const;
  void OnCalculateStonesByGetChance(ItemList& list) const;
};

class CalculationStageRewardItemSystem {
 public:
  ItemList GetStageOneMonsterRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                        int stageLevel) const;
  // `count` kills: expected amounts instead of throws of the dice.
  ItemList GetStageMonsterPerIdleRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                            int stageLevel, int count) const;
};

class IdleRewardSystem {
 public:
  ItemList GetIdleRewardPackageByTotalMinutes(int minutes) const;
};

class CalculationSpinKingStageGoldRewardSystem {
 public:
  // Gold of the highest stage reached, times `factor`.
  ItemList GetClearStageGoldRewardPerAndMonsterCountAmount(float factor) const;
};

}  // namespace Calculation

}  // namespace Tessera
