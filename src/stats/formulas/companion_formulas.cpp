#include "stats/formulas/companion_formulas.h"

#include <cmath>

#include "companions/fairies/fairy_table.h"

namespace Tessera::Calculation {

float CalculationPetFairyLevelUpItemPowSystem::GetLevelUpPowPer(int level, const PetFairyInfo& info) {
  return std::pow(float(level), info.Level_Up_Pow_Per);
}

}  // namespace Tessera::Calculation
