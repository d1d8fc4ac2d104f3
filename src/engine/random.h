// The game's one source of chance. Seeded, it repeats the same play exactly.
#pragma once

#include <cstdint>
#include <span>

namespace Tessera {

class Random {
 public:
  explicit Random(uint64_t seed = 1) { Seed(seed); }
  void Seed(uint64_t seed);

  uint64_t Next();
  // Uniform, both ends included.
  double Between(double lowest, double highest);
  // Uniform, `end` excluded; `first` when the range is empty.
  int Whole(int first, int end);
  // True in `percent` of 100 cases: never at 0, always at 100.
  bool Percent(double percent);
  // How many of so many tries succeed, at a chance from 0 to 1.
  int64_t Hits(int64_t tries, double chance);
  // An index drawn by weight: 0 is never drawn while another weight is above 0. The last when none is.
  int Weighted(std::span<const double> weights);

 private:
  uint64_t state_[4];
};

// The running game's source.
Random& Chance();

}  // namespace Tessera
