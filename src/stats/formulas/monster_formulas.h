// Formulas for the HP of monsters and for the damage goals of the general boss.
#pragma once

namespace Tessera::Calculation {

namespace CalculationMonsterHpSystem {
// `base` is the HP factor from the monster's row in the stat table.
double GetStageMonsterHp(int stageLevel, double base);
}  // namespace CalculationMonsterHpSystem

namespace ContentGeneralBossSystem {
double GetCalculateGoalDamage(int step, double stepStart, double stepPer);
}  // namespace ContentGeneralBossSystem

}  // namespace Tessera::Calculation
