#include "engine/view/floating_numbers.h"

#include <algorithm>

#include "engine/clock.h"

namespace Tessera {

namespace {
constexpr double kSeconds = .85;
constexpr double kSwell = .11, kSettle = .18;  // from nothing to too large to its size
constexpr double kJoin = .3 + kSwell;
constexpr double kSkillSize = .75;  // skills strike many at once
constexpr double kRise = 90;
constexpr double kFade = .14;  // it shrinks away meanwhile
// One of the player's own that pops where others just did begins above them. At the highest place it takes
// the place of the last one.
constexpr double kNear = 1.2, kJustNow = .4, kHighest = 1.7;
// Units that the tiers take, with their captions.
constexpr double kHeights[] = {.52, .68, 1.04, 1.7};
constexpr Vec2 kScatter{.9, .25};
constexpr double kLower = .65;  // others' numbers begin that far below
}  // namespace

FloatingNumber::Moment FloatingNumber::At(double gameTime) const {
  const double age = gameTime - born;
  if (age < 0 || age >= kSeconds) return {0, 0, 0};
  const double size = age < kSwell    ? 1.25 * age / kSwell
                      : age < kSettle ? 1.25 - .25 * (age - kSwell) / (kSettle - kSwell)
                                      : 1;
  const double way = age / kSeconds, left = std::min(1., (kSeconds - age) / kFade);
  const double ofStyle = style >= NumberStyle::SkillNormal ? kSkillSize : 1;
  return {ofStyle * size * (.6 + .4 * left), left, kRise * (1 - (1 - way) * (1 - way))};
}

std::deque<FloatingNumber>::const_iterator FloatingNumbers::FindToJoin(int victim) const {
  const double now = GameClock().GameTime();
  return std::ranges::find_if(numbers_, [&](const FloatingNumber& number) {
    return victim != 0 && number.start.victim == victim && now - number.born < kJoin;
  });
}

double FloatingNumbers::AmountToJoin(int victim) const {
  const auto found = FindToJoin(victim);
  return found == numbers_.end() ? 0 : found->start.amount;
}

void FloatingNumbers::Pop(NumberStart start, std::string_view text, NumberStyle style,
                          std::string_view caption) {
  if (const auto joined = FindToJoin(start.victim); joined != numbers_.end()) {
    FloatingNumber number = *joined;
    numbers_.erase(joined);
    number.start.amount = start.amount;
    number.text = text;
    if (int(style) % 4 > int(number.style) % 4) number.style = style;
    number.born = GameClock().GameTime() - kSwell;  // it beats instead of appearing anew
    numbers_.push_back(std::move(number));
    return;
  }
  if (numbers_.size() == kMost) numbers_.pop_front();
  constexpr double kPlaces[] = {.3, -.8, .9, -.25, .6, -.55, 0};
  const double place = kPlaces[popped_++ % std::size(kPlaces)];
  const Vec2 hitPoint = start.position;
  if (start.isOwn) {
    start.position.y = Above(hitPoint);
  } else {
    start.position = hitPoint + Vec2{kScatter.x * place, kScatter.y * kPlaces[popped_ % 5] - kLower};
  }
  start.side += .3 * place;
  numbers_.push_back(
      {start, hitPoint, std::string(text), std::string(caption), style, GameClock().GameTime()});
}

double FloatingNumbers::Above(Vec2 hitPoint) {
  const double now = GameClock().GameTime();
  const auto isInTheWay = [&](const FloatingNumber& other) {
    return other.start.isOwn && now - other.born < kJustNow && Distance(other.hitPoint, hitPoint) < kNear;
  };
  double height = hitPoint.y;
  for (const FloatingNumber& other : numbers_)
    if (isInTheWay(other))
      height = std::max(height, other.start.position.y + kHeights[size_t(other.style) % 4]);
  if (height <= hitPoint.y + kHighest) return height;
  std::erase_if(numbers_, isInTheWay);
  return hitPoint.y;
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
