// How the kinds of monsters fight. Human ones walk up to whom they see and strike, for show; the others stand
// a while, walk somewhere and stand again. One step in each physics step while the battle runs.
#pragma once

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;

// A new kind has a class of its own, which says all that has no default here, and a row in
// monster_entity.cpp.
class MonsterBehaviorComponent : public Component {
 public:
  void OnStartBehavior();
  void OnStopBehavior() { isLoopRunning_ = false; }
  virtual void OnFind() = 0;  // it looks around, as at the start
  virtual void OnKnockBack(Vec2 target, double seconds) = 0;
  virtual void OnResume() = 0;  // after a hit that it survives

  void OnAwake() override;
  void OnPhysicsStep(double seconds) override;
  void OnReturnToPool() override { isLoopRunning_ = false; }

 protected:
  virtual void Act(double seconds) = 0;
  // A step towards a place, with the eyes on it.
  void Walk(Vec2 goal, double seconds);
  void Push(Vec2 target, double seconds);
  // Whether the present state has lasted as long as it should.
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
  void OnResume() override {}  // it goes on with what it does

 private:
  void Act(double seconds) override;
};

}  // namespace Tessera
