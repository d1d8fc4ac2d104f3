// The tap that comes a moment too late, when something else already stands where the finger is:
//
//   skipped_.Now();                       // "Close" takes the place of "Skip"
//   if (!skipped_.IsTooSoon()) OnCloseUI();
#pragma once

#include "engine/clock.h"

namespace Tessera {

class LastTap {
 public:
  void Now() { at_ = GameClock().RealTime(); }
  bool IsTooSoon() const { return GameClock().RealTime() - at_ < kLate; }

 private:
  static constexpr double kLate = .7;
  double at_ = -kLate;
};

}  // namespace Tessera
