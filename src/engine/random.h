// Random numbers that depend only on the seed.
#pragma once

#include <cstdint>
#include <span>

namespace Tessera {

class Random {
 public:
  explicit Random(uint64_t seed = 1) { Seed(seed); }
  void Seed(uint64_t seed);

  uint64_t Next();
  // Returns a uniformly distributed number from `lowest` to `highest`, both included.
  double Between(double lowest, double highest);
  // Returns a uniformly distributed whole number from `first` to `end` - 1, or `first` if that range is
  // empty.
  int Whole(int first, int end);
  // True in `percent` of 100 cases: never at 0, always at 100.
  bool Percent(double percent);
  // Returns how many of `tries` succeed, each with the chance `chance` from 0 to 1.
  int64_t Hits(int64_t tries, double chance);
  // Returns an index chosen by weight. Entries with weight 0 are never chosen, unless no weight is above 0:
  // then the result is the last index, or -1 if there are no entries.
  int Weighted(std::span<const double> weights);

 private:
  uint64_t state_[4];
};

// The random numbers of the running game.
Random& Chance();

}  // namespace Tessera
