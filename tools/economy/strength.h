// What carries the hero: how hard he strikes with all who help him, and what each source of strength adds.
#pragma once

#include <string>
#include <utility>
#include <vector>

#include "stats/stat_data.h"

namespace Tessera::HeroStrength {

// All his stats, blessings included.
StatData Sum();
// The average blow; a better kind hides the lesser ones.
double BlowOf(const StatData& stats);

// The average blow with all who help, whatever the stage.
double Power();
// The same without skills, beside the HP that a stat row with 1 gives a monster there.
double InMonsters(int stage);

using Shares = std::vector<std::pair<std::string, double>>;
// What the hero would lose without each source: 2 means that it doubles him.
Shares Worths();
// How much each source has carried of the way from a new hero to this one, in shares of 1.
Shares Parts();

}  // namespace Tessera::HeroStrength
