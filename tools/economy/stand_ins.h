// What will make the hero strong and can't be earned in the game yet: the simulated player wears it as it is
// planned to grow, so that stages, gold and training can be judged today. Once a source can be earned in the
// game, take it out here and let the player earn it.
#pragma once

#include <array>
#include <cstdint>
#include <functional>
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
    // Takes that many of an item when there are enough.
    std::function<bool(std::string_view itemKey, int64_t amount)> pay;
  };
  std::vector<StrengthSource> At(const Progress& progress);
  // Copies drawn since the last call.
  int64_t DrawRelics(double days);

 private:
  StrengthSource Equipment(const Progress& progress);
  StrengthSource Partners(const Progress& progress) const;
  StrengthSource Fairies(const Progress& progress) const;

  void Draw(double pieces);
  // So many a day, of which `byAds` for advertisements, and what the first twelve days bring on top.
  double Received(double days, double aDay, double byAds, double bought, double first) const;

  double income_;
  bool watchesAds_;
  static constexpr int kPieces = 28;
  std::array<double, kPieces + 2> held_{};  // pieces of equipment in one slot, by their number
  double drawn_ = 0, relics_ = 0;
  int piece_ = 1, pieceLevel_ = 0;
};

}  // namespace Tessera
