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
  explicit StandIns(double income) : income_(income) {}

  struct Progress {
    double days = 0;
    int stage = 1;
    double rubies = 0;  // earned so far
  };
  std::vector<StrengthSource> At(const Progress& progress) const;
  // What they have cost since the last call.
  int64_t DiamondsDue(const Progress& progress);

 private:
  StrengthSource Fairies(const Progress& progress) const;

  double income_;
  double paidUntil_ = 0, due_ = 0;
};

}  // namespace Tessera
