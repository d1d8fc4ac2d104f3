// What units do when they strike or cast. A unit has one behaviour for each kind of action, which it keeps
// for life.
#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "battle/units/unit_enums.h"
#include "engine/routine.h"
#include "engine/scene_object.h"

namespace Tessera {

class Collider;
class ObjectEntity;
class PlayerEntity;

// The common course of the active skills: hits in even intervals within the first second, while the caster
// plays its part and is free again before the last of them. Each skill adds where it strikes and what is seen
// and heard.
//
// The cast registers OnStop and OnCancel among its actions before it calls OnPlay.
class SkillBehaviorBase : public Component {
 public:
  void OnInit(PlayerEntity& entity, std::string_view skillKey);
  // Refused, and the cast cancelled, while the last one goes on.
  void OnPlay(AttackTypeEnum attackType);
  virtual void OnCancel();  // ends the routines of the cast
  virtual void OnStop();    // the same, and takes out of the world what the cast left there

 protected:
  virtual void OnBegin() {}
  virtual void OnHit(int number) = 0;  // from 0 on
  // The caster's part; ends with the call of ReleaseCaster.
  virtual Routine Animate();
  void ReleaseCaster();

  PlayerEntity* playerEnt_ = nullptr;
  std::string skillKey_;
  // Of the cast under way.
  AttackTypeEnum attackType_ = AttackTypeEnum::None;
  Vec2 startPosition_;
  bool isFlip_ = false;

 private:
  Routine Strike();
  RoutineHandle play_, animation_;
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
