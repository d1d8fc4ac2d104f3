#include "engine/view/floating_numbers.h"

#include <algorithm>

#include "engine/clock.h"

namespace Tessera {

namespace {
constexpr double kSeconds = .85;
constexpr double kSwell = .11, kSettle = .18;  // from nothing to too large to its size
constexpr double kRise = 90;
constexpr double kFade = .14;  // it shrinks away meanwhile
// A number that pops where others just did begins above them.
constexpr double kNear = 1.2, kJustNow = .4, kHighest = 4;
// Units that the tiers take, with their captions.
constexpr double kHeights[] = {.65, .85, 1.3, 2.8};
}  // namespace

FloatingNumber::Moment FloatingNumber::At(double gameTime) const {
  const double age = gameTime - born;
  if (age < 0 || age >= kSeconds) return {0, 0, 0};
  const double size = age < kSwell    ? 1.25 * age / kSwell
                      : age < kSettle ? 1.25 - .25 * (age - kSwell) / (kSettle - kSwell)
                                      : 1;
  const double way = age / kSeconds, left = std::min(1., (kSeconds - age) / kFade);
  return {size * (.6 + .4 * left), left, kRise * (1 - (1 - way) * (1 - way))};
}

void FloatingNumbers::Pop(Vec2 position, std::string_view text, NumberStyle style, std::string_view caption) {
  if (numbers_.size() == kMost) numbers_.pop_front();
  constexpr double kSides[] = {.3, -.8, .9, -.25, .6, -.55, 0};
  const double side = kSides[popped_++ % std::size(kSides)];
  const double now = GameClock().GameTime();
  Vec2 start = position;
  for (const FloatingNumber& other : numbers_) {
    if (now - other.born > kJustNow || Distance(other.hitPoint, position) > kNear) continue;
    start.y = std::max(start.y, other.position.y + kHeights[size_t(other.style) % 4]);
  }
  start.y = std::min(start.y, position.y + kHighest);
  numbers_.push_back({start, position, std::string(text), std::string(caption), style, now, side});
}

const std::deque<FloatingNumber>& FloatingNumbers::Showing() {
  const double now = GameClock().GameTime();
  while (!numbers_.empty() && (now >= numbers_.front().born + kSeconds || now < numbers_.front().born))
    numbers_.pop_front();
  return numbers_;
}

FloatingNumbers& GameNumbers() {
  static FloatingNumbers numbers;
  return numbers;
}

}  // namespace Tessera
