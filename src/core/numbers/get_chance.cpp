#include "core/numbers/get_chance.h"

#include "core/data/custom_log.h"
#include "engine/random.h"

namespace Tessera::GetChance {

bool IsTrue(double rate) {
  if (rate > 1) CustomLog::ErrorStop("Chance 1 Up Error");
  return rate >= Chance().Between(0, 1);
}

int WeightRandomIndex(std::span<const double> rateList) {
  return rateList.empty() ? -1 : Chance().Weighted(rateList);
}

}  // namespace Tessera::GetChance
