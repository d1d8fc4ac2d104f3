// How hard the enemies are.
#pragma once

namespace Tessera::Calculation {

class CalculationMonsterHpSystem {
 public:
  // `base` is the HP of the monster's stat row.
  double GetStageMonsterHp(int stageLevel, double base) const;
  double GetStageBossHp(int stageLevel, double base) const { return GetStageMonsterHp(stageLevel, base); }
};

class ContentGeneralBossSystem {
 public:
  double GetCalculateGoalDamage(int step, double stepStart, double stepPer) const;
};

}  // namespace Tessera::Calculation
