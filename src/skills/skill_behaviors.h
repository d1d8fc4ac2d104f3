// What units do when they strike or cast. A unit has one behaviour for each kind of action, which it keeps
// for life.
#pragma once

#include <array>
#include <vector>

#include "battle/units/unit_enums.h"
#include "engine/routine.h"
#include "engine/scene_object.h"

namespace Tessera {

class Collider;
class ObjectEntity;
class PlayerEntity;

// Of an active skill. The cast registers OnStop and OnCancel among its actions before it calls OnPlay.
class SkillBehaviorBase : public Component {
 public:
  PlayerEntity* playerEnt = nullptr;

  virtual void OnPlay(AttackTypeEnum attackType) = 0;
  virtual void OnCancel() = 0;  // ends the routines of the cast
  virtual void OnStop() = 0;    // the same, and takes out of the world what the cast left there
};

// The three blows of the basic attack.
class SkillBehaviorDefaultAttack : public Component {
 public:
  void OnInit(PlayerEntity& entity);
  // Ignored while a blow is still under way.
  void OnPlay(int attackIndex, AttackTypeEnum attackType);
  void OnStop();

 private:
  Routine Play(int attackIndex, AttackTypeEnum attackType);
  Routine ShowSlash(size_t attackIndex);
  void Hit(AttackTypeEnum attackType);

  PlayerEntity* playerEnt_ = nullptr;
  RoutineHandle play_, slash_;
  struct Slash {
    SceneObject* object = nullptr;
    double delaySeconds = 0, playSeconds = 0;
  };
  std::array<Slash, 3> slashes_;
  // Of the last blow; kept for their memory.
  std::vector<Collider*> touched_;
  std::vector<ObjectEntity*> targets_;
};

// The stars round the head of a stunned unit.
class SkillBehaviorStun : public Component {
 public:
  PlayerEntity* playerEnt = nullptr;

  void OnPlay(double stunSeconds);
  void OnStop();
  void OnReturnToPool() override { OnStop(); }

 private:
  Routine Play(double stunSeconds);
  RoutineHandle play_;
  Handle<SceneObject> effectObject_;
};

}  // namespace Tessera
