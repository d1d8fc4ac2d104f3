// Formulas for the stats of fairies, pets and partners, and for the price of a fairy's levels.
#pragma once

#include "stats/stat_table.h"

namespace Tessera {

struct PetFairyInfo;  // companions/fairies/fairy_table.h

namespace Calculation {

namespace CalculationPetFairyStatSystem {
inline double GetLevelStat(double start, double per, int level) {
  return start + level * per;
}
inline double GetEnchantStat(double start, double per, int enchantLevel) {
  return start + enchantLevel * per;
}
// Tier 6 is the lowest.
inline double GetTierStat(double start, double per, int tier) {
  return start + (6 - tier) * per;
}
}  // namespace CalculationPetFairyStatSystem

namespace CalculationPetFairyLevelUpItemPowSystem {
// Returns the factor on the materials that raise a fairy from `level` to the next.
float GetLevelUpPowPer(int level, const PetFairyInfo& info);
}  // namespace CalculationPetFairyLevelUpItemPowSystem

namespace CalculationPetStatSystem {
inline double GetEndowmentStatValue(int level, double per) {
  return level * per;
}
inline double GetEquipStatValue(int classLevel, double start, double per2) {
  return start + classLevel * per2;
}
}  // namespace CalculationPetStatSystem

namespace CalculationPartnerStatSystem {
inline double GetDefaultStatValue(const StatInfoData& info, int partnerLevel) {
  return info.ValueAt(partnerLevel);
}
}  // namespace CalculationPartnerStatSystem

}  // namespace Calculation

}  // namespace Tessera
