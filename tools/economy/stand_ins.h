// What will make the hero strong and can't be earned in the game yet: the simulated player wears it as it is
// planned to grow, so that stages, gold and training can be judged today. Once a source can be earned in the
// game, take it out here and let the player earn it.
#pragma once

#include <cstdint>
#include <string_view>
#include <vector>

#include "stats/stat_data.h"

namespace Tessera {

// What a source of strength adds.
struct StrengthSource {
  std::string_view name;
  StatData stats;
  double allies = 0;  // blows that others strike for each of the hero's
};

class StandIns {
 public:
  // `income` is a multiple of what play gives for free: what money buys.
  StandIns(double income, bool watchesAds) : income_(income), watchesAds_(watchesAds) {}

  struct Progress {
    double days = 0;
    int stage = 1;
    double rubies = 0;  // earned so far
  };
  std::vector<StrengthSource> At(const Progress& progress) const;
  // Since the last call: copies of relics, and pieces of gear for each slot.
  int64_t DrawRelics(double days);
  int64_t DrawGear(double days);

 private:
  StrengthSource Fairies(const Progress& progress) const;

  // So many a day, of which `byAds` for advertisements, and what the first twelve days bring on top.
  double Received(double days, double aDay, double byAds, double bought, double first) const;

  double income_;
  bool watchesAds_;
  double relics_ = 0, gear_ = 0;
};

}  // namespace Tessera
