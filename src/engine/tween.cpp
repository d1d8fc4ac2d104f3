#include "engine/tween.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/log.h"

namespace Tessera {

double Eased(Ease ease, double share) {
  if (share <= 0) return 0;
  if (share >= 1) return 1;
  const double rest = 1 - share;
  switch (ease) {
    case Ease::Linear:
      return share;
    case Ease::OutQuad:
      return 1 - rest * rest;
    case Ease::InQuad:
      return share * share;
    case Ease::InOutQuad:
      return share < .5 ? 2 * share * share : 1 - 2 * rest * rest;
    case Ease::OutCubic:
      return 1 - rest * rest * rest;
    case Ease::OutBack:
      return 1 - rest * rest * (2.70158 * rest - 1.70158);
    case Ease::InQuint:
      return std::pow(share, 5);
    case Ease::OutElastic:
      return 1 + std::pow(2, -10 * share) * std::sin((share * 10 - .75) * 2 * M_PI / 3);
  }
  return share;
}

void Tweens::Start(const Tracked& target, double from, double to, double seconds,
                   std::function<void(double)> apply, TweenOptions options) {
  Tween tween{&target, from, to, seconds, -options.delay, std::move(apply), std::move(options)};
  (isRunningFrame_ ? started_ : tweens_).push_back(std::move(tween));
}

void Tweens::Stop(const Tracked& target) {
  for (auto* list : {&tweens_, &started_})
    for (Tween& tween : *list)
      if (tween.target.Get() == &target) tween.isOver = true;
}

bool Tweens::IsRunning(const Tracked& target) const {
  auto runs = [&](const Tween& tween) { return !tween.isOver && tween.target.Get() == &target; };
  return std::ranges::any_of(tweens_, runs) || std::ranges::any_of(started_, runs);
}

void Tweens::Advance(Tween& tween, double seconds) {
  tween.passed += seconds;
  if (tween.passed < 0) return;
  const double loops = tween.seconds > 0 ? tween.passed / tween.seconds : HUGE_VAL;
  const bool isComplete = tween.options.loops > 0 && loops >= tween.options.loops;
  const double loop = isComplete ? tween.options.loops - 1 : std::isinf(loops) ? 0 : std::floor(loops);
  double share = isComplete ? 1 : std::isinf(loops) ? 1 : loops - loop;
  if (tween.options.backAndForth && std::fmod(loop, 2) == 1) share = 1 - share;
  tween.apply(tween.from + (tween.to - tween.from) * Eased(tween.options.ease, share));
  if (!isComplete || tween.isOver) return;
  tween.isOver = true;
  if (tween.options.onComplete) tween.options.onComplete();
}

void Tweens::RunFrame(double seconds) {
  if (seconds <= 0) return;
  isRunningFrame_ = true;
  for (Tween& tween : tweens_) {
    if (!tween.target) tween.isOver = true;
    if (!tween.isOver && !Guarded("tween", [&] { Advance(tween, seconds); })) tween.isOver = true;
  }
  isRunningFrame_ = false;
  std::erase_if(tweens_, [](const Tween& tween) { return tween.isOver; });
  for (Tween& tween : std::exchange(started_, {})) tweens_.push_back(std::move(tween));
}

}  // namespace Tessera
