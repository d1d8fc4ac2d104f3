#include "stats/formulas/stage_rewards.h"

#include <cmath>

#include "engine/numbers.h"

namespace Tessera::Calculation {

int64_t StageRewardConvertSystem::GetStagePerToGold(int stageLevel) const {
  return ToWhole(std::pow(stageLevel, 1.9) * 120);
}

int64_t StageRewardConvertSystem::GetStagePerToExp(int stageLevel) const {
  return ToWhole(std::pow(stageLevel, 1.3) * 10);
}

void StageRewardConvertSystem::OnConvertGoldAndExp(RewardList&, int) const {}
void StageRewardConvertSystem::OnCalculateGoldAndExpByGetPer(RewardList&) const {}
void StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer(RewardList&) const {}
void StageRewardConvertSystem::OnCalculateStonesByGetChance(RewardList&) const {}

RewardList CalculationStageRewardItemSystem::GetStageOneMonsterRewardList(const StageInfo&, std::string_view,
                                                                          int) const {
  return {};
}
RewardList CalculationStageRewardItemSystem::GetStageMonsterPerIdleRewardList(const StageInfo&,
                                                                              std::string_view, int,
                                                                              int64_t) const {
  return {};
}
RewardList IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(int) const {
  return {};
}
RewardList CalculationSpinKingStageGoldRewardSystem::GetClearStageGoldRewardPerAndMonsterCountAmount(
    float) const {
  return {};
}

}  // namespace Tessera::Calculation
