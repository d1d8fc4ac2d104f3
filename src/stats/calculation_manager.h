// The game's formulas. They keep nothing: levels and table values go in, a number comes out.
//
//   const double hp = CalculationManager::GetInstance().MonsterHpSys.GetStageMonsterHp(stage, base);
#pragma once

#include "core/managers/singleton.h"
#include "stats/formulas/battle_power.h"
#include "stats/formulas/companion_formulas.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/formulas/monster_formulas.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

class CalculationManager : public Singleton<CalculationManager> {
 public:
  void OnInit() { IsDone = true; }

  Calculation::CalculationPlayerLevelSystem PlayerLevelSys;
  Calculation::StatPointResetSystem StatPointResetSys;
  Calculation::AbilityStatSystem AbilityStatSys;
  Calculation::CalculationAbilityUpgradeSystem CalculationAbilityUpgradeSys;
  Calculation::ArtifactUpgradeSystem ArtifactUpgradeSys;
  Calculation::EquipEnchantSystem EquipEnchantSys;
  Calculation::CollectionStatValueSystem CollectionStatValueSys;
  Calculation::CalculationEquipmentCollectionSystem EquipmentCollectionSys;
  Calculation::CalculationSkillCollectionSystem SkillCollectionSys;
  Calculation::CalculationSkillStatSystem SkillStatSys;
  Calculation::CalculationSkillUpgradeSystem SkillUpgradeSys;

  Calculation::CalculationPetFairyStatSystem PetFairyStatSys;
  Calculation::CalculationPetFairyLevelUpItemPowSystem PetFairyLevelUpItemPowSys;
  Calculation::CalculationPetStatSystem PetStatSys;
  Calculation::CalculationPartnerStatSystem PartnerStatSys;

  Calculation::CalculationMonsterHpSystem MonsterHpSys;
  Calculation::ContentGeneralBossSystem ContentGeneralBossSys;
  Calculation::BattlePowerSystem BattlePowerSys;

  Calculation::StageRewardConvertSystem StageRewardConvertSys;
  Calculation::CalculationStageRewardItemSystem StageRewardItemSys;
  Calculation::IdleRewardSystem IdleRewardSys;
  Calculation::CalculationSpinKingStageGoldRewardSystem SpinKingStageGoldRewardSys;

  bool IsDone = false;
};

}  // namespace Tessera
