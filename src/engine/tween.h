// Values that change smoothly over game time: fades, fills, moves.
#pragma once

#include <functional>
#include <vector>

#include "engine/enum_names.h"
#include "engine/tracked.h"

namespace Tessera {

NAMED_ENUM(Ease, Linear, OutQuad, InQuad, InOutQuad, OutCubic, OutBack, InQuint, OutElastic)

// The progress of the value after `share` (0 to 1) of the time. It is exactly 0 at 0 and 1 at 1.
double Eased(Ease ease, double share);

struct TweenOptions {
  double delay = 0;
  Ease ease = Ease::OutQuad;
  int loops = 1;              // 0 repeats for ever
  bool backAndForth = false;  // every second loop runs backwards
  std::function<void()> onComplete;
};

class Tweens {
 public:
  // Changes a value of `target` from `from` to `to`: `apply` gets each new value. Ends early, without
  // onComplete, when the target is destroyed or goes back to its pool.
  void Start(const Tracked& target, double from, double to, double seconds, std::function<void(double)> apply,
             TweenOptions options = {});
  // Ends every tween of the target at its current value, without onComplete.
  void Stop(const Tracked& target);
  bool IsRunning(const Tracked& target) const;
  void RunFrame(double seconds);
  size_t Count() const { return tweens_.size(); }

 private:
  struct Tween {
    Handle<const Tracked> target;
    double from, to, seconds, passed;
    std::function<void(double)> apply;
    TweenOptions options;
    bool isOver = false;
  };
  static void Advance(Tween& tween, double seconds);
  std::vector<Tween> tweens_;
  std::vector<Tween> started_;  // by callbacks during RunFrame; added to tweens_ afterwards
  bool isRunningFrame_ = false;
};

Tweens& GameTweens();

}  // namespace Tessera
