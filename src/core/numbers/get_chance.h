#pragma once

#include <span>

namespace Tessera::GetChance {

// True with the probability `rate`, from 0 to 1. A rate above 1 is reported and counts as 1.
bool IsTrue(double rate);
// Returns an index chosen by weight; the weights may have any sum. Returns -1 if the list is empty.
int WeightRandomIndex(std::span<const double> rateList);

}  // namespace Tessera::GetChance
