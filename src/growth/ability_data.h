// Rows of the ability table and the player's levels.
#pragma once

#include <string_view>

#include "growth/ability_tables.h"

namespace Tessera {

class AbilitySTOSystem {
 public:
  // nullptr for a key that is no ability.
  const AbilityInfo* GetAbilityInfo(std::string_view abilityKey) const;
};

class AbilityInventoryDataSystem {
 public:
  // -1 for a key that is no ability.
  int GetAbilityLevel(std::string_view abilityKey) const;
};

class AbilityClassGradeDataInfoSystem {
 public:
  // nullptr and a report for an unknown key.
  const ClassCardStatInfo* GetClassCardStatInfo(std::string_view cardStatKey) const;
};

}  // namespace Tessera
