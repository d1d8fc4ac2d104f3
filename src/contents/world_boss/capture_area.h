// A place on the ground that the world boss has marked: for a while it only warns, then it catches whoever
// stands in it.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"
#include "engine/tween.h"
#include "engine/vec2.h"

namespace Tessera {

class SpriteRenderer;

class WorldBossPatternCaptureComponent : public Component {
 public:
  // `size`: how wide it is, in units.
  void OnStartCapture(Vec2 position, double size, double waitSeconds);
  // Who was caught stands in the WorldBossCatch.
  bool IsComplete = false;

  void OnAwake() override;
  void OnDisable() override { warning_.Stop(); }
  void OnUpdate(double) override;

 private:
  Routine Warn(double seconds);
  void Grow(SpriteRenderer& mark, double seconds, Ease ease);
  void CatchAll() const;

  SpriteRenderer *ground_ = nullptr, *filling_ = nullptr;
  double size_ = 0;
  RoutineHandle warning_;
};

}  // namespace Tessera
