// Arithmetic on the game's amounts: signed 64-bit numbers that stop at their limits and never wrap around.
#pragma once

#include <cmath>
#include <cstdint>
#include <limits>

namespace Tessera {

inline constexpr int64_t kLargestAmount = std::numeric_limits<int64_t>::max();
inline constexpr int64_t kSmallestAmount = std::numeric_limits<int64_t>::min();

inline int64_t Plus(int64_t a, int64_t b) {
  int64_t sum;
  return __builtin_add_overflow(a, b, &sum) ? (a < 0 ? kSmallestAmount : kLargestAmount) : sum;
}

inline int64_t Minus(int64_t a, int64_t b) {
  int64_t rest;
  return __builtin_sub_overflow(a, b, &rest) ? (a < 0 ? kSmallestAmount : kLargestAmount) : rest;
}

inline int64_t Times(int64_t a, int64_t b) {
  int64_t product;
  return __builtin_mul_overflow(a, b, &product) ? ((a < 0) != (b < 0) ? kSmallestAmount : kLargestAmount)
                                                : product;
}

// Cuts off the fraction. Values out of range give the nearest limit, and "not a number" gives 0.
template <class Integer = int64_t>
Integer ToInteger(double value) {
  if (std::isnan(value)) return 0;
  if (value >= double(std::numeric_limits<Integer>::max())) return std::numeric_limits<Integer>::max();
  if (value <= double(std::numeric_limits<Integer>::min())) return std::numeric_limits<Integer>::min();
  return Integer(value);
}

}  // namespace Tessera
