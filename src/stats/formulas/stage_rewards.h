// What stages pay: for one kill, for many at once while the player was away, and for some contents.
#pragma once

#include <cstdint>
#include <string_view>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

struct StageInfo;  // battle/stage/stage_table.h

namespace Calculation {

using RewardList = std::vector<ItemInventoryData>;

class StageRewardConvertSystem {
 public:
  int64_t GetStagePerToGold(int stageLevel) const;
  int64_t GetStagePerToExp(int stageLevel) const;
  // Gold and experience of packs are only marks: the stage decides their amounts.
  void OnConvertGoldAndExp(RewardList& list, int stageLevel) const;
  // By the player's present gains.
  void OnCalculateGoldAndExpByGetPer(RewardList& list) const;
  // By the lasting gains, without buffs that run for a while.
  void OnCalculateIdleGoldAndIdleExpByGetPer(RewardList& list) const;
  void OnCalculateStonesByGetChance(RewardList& list) const;
};

class CalculationStageRewardItemSystem {
 public:
  RewardList GetStageOneMonsterRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                          int stageLevel) const;
  // `count` kills: expected amounts instead of throws of the dice.
  RewardList GetStageMonsterPerIdleRewardList(const StageInfo& stage, std::string_view monsterPackKey,
                                              int stageLevel, int64_t count) const;
};

class IdleRewardSystem {
 public:
  RewardList GetIdleRewardPackageByTotalMinutes(int minutes) const;
};

class CalculationSpinKingStageGoldRewardSystem {
 public:
  // Gold of the highest stage reached, times `factor`.
  RewardList GetClearStageGoldRewardPerAndMonsterCountAmount(float factor) const;
};

}  // namespace Calculation

}  // namespace Tessera
