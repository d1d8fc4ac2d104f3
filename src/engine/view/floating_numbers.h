// Damage that jumps out of whoever was hit, rises and fades. The window draws it from digits that are painted
// once.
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

// Where a number jumps out, and how loudly.
struct NumberStart {
  Vec2 position;
  double side = 0;    // -1 to 1: where it drifts, away from who struck
  bool isOwn = true;  // the player's own are large; all others are scattered
  double size = 1;
  Vec2 border;  // it keeps beyond to the side, or above: there the hero's face isn't
};

struct FloatingNumber {
  NumberStart start;
  std::string text;
  std::string caption;  // a small word above; may be empty
  NumberStyle style;
  double born;  // game time

  // Where it is in its life now: size and opacity (0 when it is over), and canvas pixels risen.
  struct Moment {
    double size, opacity, risen;
  };
  Moment At(double gameTime) const;
  void End();
};

class FloatingNumbers {
 public:
  void Pop(NumberStart start, std::string_view text, NumberStyle style, std::string_view caption = {});
  // Those that still show, oldest first.
  std::deque<FloatingNumber>& Showing();

 private:
  // Where one that isn't the player's own begins.
  Vec2 FreePlace(Vec2 hitPoint) const;

  static constexpr size_t kMost = 60;  // beyond that the oldest give way
  std::deque<FloatingNumber> numbers_;
  unsigned popped_ = 0;
};

FloatingNumbers& GameNumbers();

}  // namespace Tessera
