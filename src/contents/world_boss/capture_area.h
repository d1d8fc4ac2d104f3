// An area on the ground that the world boss has marked. After a warning, a star lands there and catches the
// hero if he is inside. Partners are never caught.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"
#include "engine/tween.h"
#include "engine/vec2.h"

namespace Tessera {

class SpriteRenderer;

class WorldBossPatternCaptureComponent : public Component {
 public:
  // `size`: width in units.
  void OnStartCapture(Vec2 position, double size, double waitSeconds);
  // True once the star has landed. If it has caught the hero, he is in WorldBossCatch.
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
