#include "engine/view/floating_numbers.h"

#include <algorithm>
#include <cmath>

#include "engine/clock.h"

namespace Tessera {

namespace {
constexpr double kSeconds = .85;
// Ages in seconds: a number grows until kSwell, when it is oversized, and is back to its normal size at
// kSettle.
constexpr double kSwell = .11, kSettle = .18;
constexpr double kRise = 90;
constexpr double kFade = .14;  // seconds at the end in which the number fades and shrinks
// Start positions of numbers whose `isOwn` is false, relative to the point that was hit. A number takes the
// first one with enough distance from other numbers, or else the one with the most.
constexpr Vec2 kPlaces[] = {{.3, -.6},   {-.7, -.8}, {.8, -.9},   {-.1, -1.3}, {.9, -1.6},
                            {-.9, -1.5}, {0, -2},    {1.3, -1.2}, {-1.3, -1.1}};
constexpr Vec2 kCovers{1.9, .55};  // units; numbers this far apart, sideways or up, don't collide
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

void FloatingNumber::End() {
  born = -kSeconds;
}

void FloatingNumbers::Pop(NumberStart start, std::string_view text, NumberStyle style,
                          std::string_view caption) {
  if (numbers_.size() == kMost) numbers_.pop_front();
  if (!start.isOwn) start.position = FreePlace(start.position);
  constexpr double kSides[] = {.1, -.25, .25, -.1, .2, -.15, 0};
  start.side += kSides[popped_++ % std::size(kSides)];
  numbers_.push_back({start, std::string(text), std::string(caption), style, GameClock().GameTime()});
}

Vec2 FloatingNumbers::FreePlace(Vec2 hitPoint) const {
  const double now = GameClock().GameTime();
  // Returns the distance from `place` to the nearest other number, relative to kCovers and at most 1.
  const auto room = [&](Vec2 place) {
    double nearest = 1;
    for (const FloatingNumber& other : numbers_) {
      if (now - other.born >= kSeconds) continue;
      const Vec2 away = hitPoint + place - other.start.position;
      nearest = std::min(nearest, std::max(std::abs(away.x) / kCovers.x, std::abs(away.y) / kCovers.y));
    }
    return nearest;
  };
  return hitPoint + *std::ranges::max_element(kPlaces, {}, room);
}

std::deque<FloatingNumber>& FloatingNumbers::Showing() {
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
