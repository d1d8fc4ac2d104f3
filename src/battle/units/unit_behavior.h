// Makes a unit fight by itself: it looks for the nearest enemy, walks there, and attacks or casts skills. It
// decides in physics steps.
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
  // Each of these handles one state of the unit in a physics step.
  void Find();
  void FindObject();
  void Move(double seconds);
  void Attack();
  void MoveByJoystick(double seconds);

  // Both move the unit by one step. Walk also turns it and plays the running animation.
  void Walk(Vec2 direction, double seconds);
  void Step(Vec2 direction, double seconds);

  PlayerEntity* playerEnt_ = nullptr;
  bool isLoopRunning_ = false;
};

namespace PlayerAttackSystem {
// Rolls the tier of the next attack and decides whether it is a basic attack or a skill.
AttackTypeEnum GetAttackType(PlayerEntity& entity);
}  // namespace PlayerAttackSystem

}  // namespace Tessera
