#include "engine/random.h"

#include <algorithm>
#include <bit>
#include <random>

namespace Tessera {

namespace {
// Adapts Random to the interface that the standard library's distributions need.
struct Bits {
  using result_type = uint64_t;
  static constexpr uint64_t min() { return 0; }
  static constexpr uint64_t max() { return UINT64_MAX; }
  uint64_t operator()() const { return random.Next(); }
  Random& random;
};
}  // namespace

// xoshiro256** by Blackman and Vigna (public domain), seeded through splitmix64.
void Random::Seed(uint64_t seed) {
  for (uint64_t& word : state_) {
    uint64_t mixed = (seed += 0x9e3779b97f4a7c15u);
    mixed = (mixed ^ (mixed >> 30)) * 0xbf58476d1ce4e5b9u;
    mixed = (mixed ^ (mixed >> 27)) * 0x94d049bb133111ebu;
    word = mixed ^ (mixed >> 31);
  }
}

uint64_t Random::Next() {
  const uint64_t result = std::rotl(state_[1] * 5, 7) * 9;
  const uint64_t shifted = state_[1] << 17;
  state_[2] ^= state_[0];
  state_[3] ^= state_[1];
  state_[1] ^= state_[2];
  state_[0] ^= state_[3];
  state_[2] ^= shifted;
  state_[3] = std::rotl(state_[3], 45);
  return result;
}

double Random::Between(double lowest, double highest) {
  constexpr double steps = double((uint64_t(1) << 53) - 1);
  return lowest + (highest - lowest) * (double(Next() >> 11) / steps);
}

int Random::Whole(int first, int end) {
  if (end <= first) return first;
  return int(first + int64_t(Next() % uint64_t(int64_t(end) - first)));
}

bool Random::Percent(double percent) {
  if (percent >= 100) return true;
  return percent > 0 && Between(0, 100) < percent;
}

int64_t Random::Hits(int64_t tries, double chance) {
  Bits bits{*this};
  return std::binomial_distribution<int64_t>(tries, std::clamp(chance, 0., 1.))(bits);
}

int Random::Weighted(std::span<const double> weights) {
  double total = 0;
  int last = int(weights.size()) - 1;  // the result if no weight is above 0
  for (size_t i = 0; i < weights.size(); ++i) {
    if (weights[i] <= 0) continue;
    total += weights[i];
    last = int(i);
  }
  double drawn = Between(0, total);
  for (size_t i = 0; i < weights.size(); ++i) {
    if (weights[i] <= 0) continue;
    if (drawn < weights[i]) return int(i);
    drawn -= weights[i];
  }
  return last;
}

}  // namespace Tessera
