// Damage numbers, which pop out of the unit that was hit, rise and fade.
#pragma once

#include <deque>
#include <string>
#include <string_view>

#include "engine/vec2.h"

namespace Tessera {

// Four tiers of hits, for basic attacks and for skills.
enum class NumberStyle {
  Normal,
  Critical,
  SuperCritical,
  HyperCritical,
  SkillNormal,
  SkillCritical,
  SkillSuperCritical,
  SkillHyperCritical,
  Count
};

// The place at which a damage number starts, and its look.
struct NumberStart {
  Vec2 position;
  double side = 0;    // sideways drift, away from the hero: -1 left, 1 right
  bool isOwn = true;  // true for the hero's hits on his target, which are large; all others are small
  double size = 1;
  // Upper corner of the hero's picture, on the target's side. The number stays beside it or above it, so that
  // it doesn't cover the hero's face.
  Vec2 border;
};

struct FloatingNumber {
  NumberStart start;
  std::string text;
  std::string caption;  // a small word above; may be empty
  NumberStyle style;
  double born;  // game time

  // The look of the number at one moment: factor on its size, opacity (0 when it is over), and how far it has
  // risen, in canvas pixels.
  struct Moment {
    double size, opacity, risen;
  };
  Moment At(double gameTime) const;
  void End();
};

class FloatingNumbers {
 public:
  void Pop(NumberStart start, std::string_view text, NumberStyle style, std::string_view caption = {});
  // Returns the numbers, oldest first. Removes expired numbers only from the front of the list, so later ones
  // may have expired, too.
  std::deque<FloatingNumber>& Showing();

 private:
  // Returns the start position of a number whose `isOwn` is false.
  Vec2 FreePlace(Vec2 hitPoint) const;

  static constexpr size_t kMost = 60;  // when this is reached, a new number replaces the oldest
  std::deque<FloatingNumber> numbers_;
  unsigned popped_ = 0;
};

FloatingNumbers& GameNumbers();

}  // namespace Tessera
