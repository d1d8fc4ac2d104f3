// What monsters do by themselves: they stand a while, walk somewhere and stand again; human ones strike at
// whom they reach, for show. One step in each physics step while the battle runs.
#pragma once

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;

class MonsterBehaviorComponent : public Component {
 public:
  void OnStartBehavior() { isLoopRunning_ = true; }
  void OnStopBehavior() { isLoopRunning_ = false; }

  void OnAwake() override;
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { isLoopRunning_ = false; }

 protected:
  virtual void Act(double seconds) = 0;
  // A step towards a place, with the eyes on the enemy.
  void Walk(Vec2 goal, double seconds);

  MonsterEntity* monsterEnt_ = nullptr;

 private:
  bool isLoopRunning_ = false;
};

// Of the monsters that are pictures.
class MonsterAnimationComponent : public MonsterBehaviorComponent {
  void Act(double seconds) override;
};

class MonsterHumanBehaviorComponent : public MonsterBehaviorComponent {
  void Act(double seconds) override;
};

// These systems change what a monster does together with its animation.
namespace MonsterAnimalBehaviorAnimationSystem {
void OnFind(MonsterEntity& monster);
void OnMove(MonsterEntity& monster);
void OnDie(MonsterEntity& monster);  // of every kind
void OnKnockBack(MonsterEntity& monster, Vec2 target, double seconds);
}  // namespace MonsterAnimalBehaviorAnimationSystem

namespace MonsterHumanBehaviorAnimationSystem {
void OnFind(MonsterEntity& monster);
void OnMove(MonsterEntity& monster);
void OnStartAttackAnim(MonsterEntity& monster, double seconds);
void OnWait(MonsterEntity& monster, double seconds);
void OnKnockBack(MonsterEntity& monster, Vec2 target, double seconds);
}  // namespace MonsterHumanBehaviorAnimationSystem

}  // namespace Tessera
