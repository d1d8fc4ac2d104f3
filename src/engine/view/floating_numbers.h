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

struct FloatingNumber {
  Vec2 position;  // where it begins, in the world
  Vec2 hitPoint;
  std::string text;
  std::string caption;  // a small word above; may be empty
  NumberStyle style;
  double born;      // game time
  double side = 0;  // -1 to 1: where it drifts and tilts, so that neighbours part

  // Where it is in its life now: size and opacity (0 when it is over), and canvas pixels risen.
  struct Moment {
    double size, opacity, risen;
  };
  Moment At(double gameTime) const;
};

class FloatingNumbers {
 public:
  void Pop(Vec2 position, std::string_view text, NumberStyle style, std::string_view caption = {});
  // Those that still show, oldest first.
  const std::deque<FloatingNumber>& Showing();

 private:
  static constexpr size_t kMost = 60;  // beyond that the oldest give way
  std::deque<FloatingNumber> numbers_;
  unsigned popped_ = 0;
};

FloatingNumbers& GameNumbers();

}  // namespace Tessera
