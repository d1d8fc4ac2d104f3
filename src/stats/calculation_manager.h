// The game's formulas.
#pragma once

#include <string_view>

#include "core/managers/singleton.h"

namespace Tessera {

class CalculationSkillStatSystem {
 public:
  // The factor that an active skill of that level puts on its caster's damage.
  double GetActiveSkillDamageStatValue(std::string_view, int) { return 1; }
};

class CalculationManager : public Singleton<CalculationManager> {
 public:
  bool IsDone = false;

  void OnInit();

  CalculationSkillStatSystem SkillStatSys;
};

}  // namespace Tessera
