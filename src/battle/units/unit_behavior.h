// How a unit fights by itself: it looks for the nearest enemy, walks there, strikes or casts, waits a moment
// and begins again. One step in each physics step.
#pragma once

#include "battle/units/unit_enums.h"
#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class PlayerEntity;

class PlayerBehaviorComponent : public Component {
 public:
  void OnStartBehavior() { isLoopRunning_ = true; }
  void OnStopBehavior() { isLoopRunning_ = false; }

  void OnAwake() override;
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { isLoopRunning_ = false; }

 private:
  // What the unit does in each state.
  void Find();
  void FindObject();
  void Move(double seconds);
  void Attack();
  void MoveByJoystick(double seconds);

  // A step to somewhere, as a movement of its own and as mere displacement.
  void Walk(Vec2 direction, double seconds);
  void Step(Vec2 direction, double seconds);

  PlayerEntity* playerEnt_ = nullptr;
  bool isLoopRunning_ = false;
};

namespace PlayerAttackSystem {
// Draws the tier of the next hit, and whether it is a skill's.
AttackTypeEnum GetAttackType(PlayerEntity& entity);
}  // namespace PlayerAttackSystem

}  // namespace Tessera
