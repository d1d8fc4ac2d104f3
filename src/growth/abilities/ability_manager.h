// Abilities bought with gold and stat points.
#pragma once

#include "core/managers/singleton.h"
#include "growth/abilities/ability_data.h"

namespace Tessera {

class AbilityManager : public Singleton<AbilityManager> {
 public:
  AbilityStatPointSystem StatPointSys;
  AbilityGoldSystem GoldSys;
};

}  // namespace Tessera
