// Values that change smoothly over game time: fades, fills, moves.
#pragma once

#include <functional>
#include <vector>

#include "engine/enum_names.h"
#include "engine/tracked.h"

namespace Tessera {

NAMED_ENUM(Ease, Linear, OutQuad, InQuad, InOutQuad, OutCubic, OutBack, InQuint, OutElastic)

// The way done at `share` (0 to 1) of the time; 0 and 1 are exact.
double Eased(Ease ease, double share);

struct TweenOptions {
  double delay = 0;
  Ease ease = Ease::OutQuad;
  int loops = 1;              // 0 repeats for ever
  bool backAndForth = false;  // every second loop runs backwards
  std::function<void()> onComplete;
};

// The running game's tweens.
class Tweens {
 public:
  // Changes a value of `target` from `from` to `to`. Ends early, without completing, when the target's life
  // is over.
  void Start(const Tracked& target, double from, double to, double seconds, std::function<void(double)> apply,
             TweenOptions options = {});
  // Ends every tween of the target where it stands; none of them completes.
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
  std::vector<Tween> started_;  // by callbacks while the list is being walked
  bool isRunningFrame_ = false;
};

Tweens& GameTweens();

}  // namespace Tessera
