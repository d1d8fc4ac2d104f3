// How hard the enemies are.
#pragma once

namespace Tessera::Calculation {

namespace CalculationMonsterHpSystem {
// `base` is the HP of the monster's stat row.
double GetStageMonsterHp(int stageLevel, double base);
}  // namespace CalculationMonsterHpSystem

namespace ContentGeneralBossSystem {
double GetCalculateGoalDamage(int step, double stepStart, double stepPer);
}  // namespace ContentGeneralBossSystem

}  // namespace Tessera::Calculation
