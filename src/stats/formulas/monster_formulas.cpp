#include "stats/formulas/monster_formulas.h"

#include <cmath>

namespace Tessera::Calculation {

double CalculationMonsterHpSystem::GetStageMonsterHp(int stageLevel, double base) {
  const double level = stageLevel;
  double hp = std::pow(level, 4) * base;
  if (stageLevel >= 5000) hp *= 1 + (level - 5000) * .01;
  return std::ceil(level * .1) * hp;
}

double ContentGeneralBossSystem::GetCalculateGoalDamage(int step, double stepStart, double stepPer) {
  return std::trunc(std::pow(stepPer, step - 1) * stepStart * 10000) / 10000;
}

}  // namespace Tessera::Calculation
