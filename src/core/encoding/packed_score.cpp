#include "core/encoding/packed_score.h"

#include <algorithm>
#include <cfloat>
#include <charconv>
#include <cmath>
#include <iterator>

namespace Tessera {

namespace {

constexpr int kDigits = 6;
constexpr int kPerOmittedDigit = 1'000'000;  // added to the packed score for each digit that doesn't fit

}  // namespace

int RankingIntOrDoubleConvertSystem::GetDoubleToInt(double point) {
  if (!(point >= 1)) return 0;
  char text[DBL_MAX_10_EXP + 2];
  const char* end =
      std::to_chars(text, std::end(text), std::trunc(std::min(point, DBL_MAX)), std::chars_format::fixed, 0)
          .ptr;
  const int leftOut = std::max(0, int(end - text) - kDigits);
  int digits = 0;
  std::from_chars(text, end - leftOut, digits);
  return leftOut * kPerOmittedDigit + digits;
}

double RankingIntOrDoubleConvertSystem::GetIntToDouble(int point) {
  return point % kPerOmittedDigit * std::pow(10, point / kPerOmittedDigit);
}

}  // namespace Tessera
