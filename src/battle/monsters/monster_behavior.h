// How the kinds of monsters fight. Human monsters walk to the nearest enemy and attack, but do no damage. The
// others stand for a while, walk somewhere and stand again. Both do so only while the battle runs.
#pragma once

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;

// A monster that fights in a new way needs a subclass, and a kind with a row in monster_entity.cpp.
class MonsterBehaviorComponent : public Component {
 public:
  void OnStartBehavior();
  void OnStopBehavior() { isLoopRunning_ = false; }
  // Makes the monster look for its next target. Act() chooses the target in one of the following steps.
  virtual void OnFind() = 0;
  virtual void OnKnockBack(Vec2 target, double seconds) = 0;
  virtual void OnResume() = 0;  // after a hit that the monster survives

  void OnAwake() override;
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { isLoopRunning_ = false; }

 protected:
  virtual void Act(double seconds) = 0;
  // Moves the monster one step towards `goal` and turns it that way.
  void Walk(Vec2 goal, double seconds);
  void Push(Vec2 target, double seconds);
  // Counts down the current state's time. Returns true once it has run out.
  bool Passes(double seconds);

  MonsterEntity* monsterEnt_ = nullptr;

 private:
  bool isLoopRunning_ = false;
};

class MonsterAnimationComponent : public MonsterBehaviorComponent {
 public:
  void OnFind() override;
  void OnKnockBack(Vec2 target, double seconds) override;
  void OnResume() override;

 private:
  void Act(double seconds) override;
};

class MonsterHumanBehaviorComponent : public MonsterBehaviorComponent {
 public:
  void OnFind() override;
  void OnKnockBack(Vec2 target, double seconds) override;
  void OnResume() override {}  // human monsters just go on with what they were doing

 private:
  void Act(double seconds) override;
};

}  // namespace Tessera
