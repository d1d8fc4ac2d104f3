// The game's two random tests.
#pragma once

#include <span>

namespace Tessera::GetChance {

// True in `rate` of all cases: 1 is always true. A rate above 1 is reported and counts as 1.
bool IsTrue(double rate);
// An index drawn by weight, whatever the weights add up to; -1 when there are none.
int WeightRandomIndex(std::span<const double> rateList);

}  // namespace Tessera::GetChance
