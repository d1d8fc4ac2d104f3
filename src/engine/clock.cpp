#include "engine/clock.h"

#include <algorithm>

namespace Tessera {

void Clock::Advance(double seconds) {
  ++frameNumber_;
  realTime_ += seconds;
  awakeTime_ += std::min(seconds, kLongestAwake);
  frameSeconds_ = IsStopped() ? 0 : std::min(seconds, kLongestFrame);
  gameTime_ += frameSeconds_;
}

}  // namespace Tessera
