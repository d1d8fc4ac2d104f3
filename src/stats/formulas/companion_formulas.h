// What the growth of fairies, pets and partners costs and brings.
#pragma once

#include "stats/stat_table.h"

namespace Tessera {

struct PetFairyInfo;  // companions/fairy_tables.h

namespace Calculation {

class CalculationPetFairyStatSystem {
 public:
  double GetLevelStat(double start, double per, int level) const { return start + level * per; }
  double GetEnchantStat(double start, double per, int enchantLevel) const {
    return start + enchantLevel * per;
  }
  // Tier 6 is the lowest.
  double GetTierStat(double start, double per, int tier) const { return start + (6 - tier) * per; }
};

class CalculationPetFairyLevelUpItemPowSystem {
 public:
  // The factor on the materials of a level.
  float GetLevelUpPowPer(int level, const PetFairyInfo& info) const;
};

class CalculationPetStatSystem {
 public:
  double GetEndowmentStatValue(int level, double per) const { return level * per; }
  double GetEquipStatValue(int classLevel, double start, double per2) const {
    return start + classLevel * per2;
  }
};

class CalculationPartnerStatSystem {
 public:
  double GetDefaultStatValue(const StatInfoData& info, int partnerLevel) const {
    return info.ValueAt(partnerLevel);
  }
};

}  // namespace Calculation

}  // namespace Tessera
