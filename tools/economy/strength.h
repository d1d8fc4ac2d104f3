// Measures the hero's strength: how hard he and his partners hit, and what each source of strength adds.
#pragma once

#include <string>
#include <utility>
#include <vector>

#include "stats/stat_data.h"

namespace Tessera::HeroStrength {

// The sum of all the hero's stats, including blessings.
StatData Sum();
// The average damage of a blow. If a blow is critical in several degrees, only the highest counts. Stats that
// lower the HP of monsters count as more damage.
double BlowOf(const StatData& stats);

// The average blow, including partners and skills. It doesn't depend on the stage.
double Power();
// The average blow, with partners but without the damage of active skills, divided by the HP of a monster
// with HP factor 1 on that stage.
double BlowInMonsterHp(int stage);

using Shares = std::vector<std::pair<std::string, double>>;
// The factor by which each source raises the hero's strength: 2 for a source that doubles the strength.
Shares Worths();
// The share of each source in the growth from a new hero to this one. All shares add up to 1.
Shares Parts();

}  // namespace Tessera::HeroStrength
