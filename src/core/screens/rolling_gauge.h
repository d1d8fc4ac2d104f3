// Moves a gauge smoothly to its new value.
#pragma once

#include "engine/canvas/widgets.h"
#include "engine/tween.h"

namespace Tessera {

inline void AnimateGauge(Image& gauge, double share, double seconds) {
  GameTweens().Stop(gauge);
  if (gauge.Fill() == share) return;
  GameTweens().Start(gauge, gauge.Fill(), share, seconds, [&gauge](double now) { gauge.SetFill(now); });
}

inline void AnimateGauge(Slider& gauge, double share, double seconds) {
  GameTweens().Stop(gauge);
  if (gauge.Value() == share) return;
  GameTweens().Start(gauge, gauge.Value(), share, seconds, [&gauge](double now) { gauge.Set(now); });
}

}  // namespace Tessera
