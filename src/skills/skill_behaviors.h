// What units do when they strike or cast. A unit has one behaviour for each kind of action, which it keeps
// for life.
#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "battle/effects/effect_manager.h"
#include "battle/units/unit_enums.h"
#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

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
  struct Enemy {
    Vec2 at, seenAt;  // where the fight has him, and where he is seen
  };

  void OnInit(PlayerEntity& entity, std::string_view skillKey);
  // Refused, and the cast cancelled, while the last one goes on.
  void OnPlay(AttackTypeEnum attackType);
  virtual void OnCancel();  // ends the routines of the cast
  virtual void OnStop();    // the same, and takes out of the world what the cast left there

  // Casts of friends whom the player doesn't steer are shown and heard faintly, so that his own stand out.
  bool IsQuiet() const;

 protected:
  virtual Routine Strike();
  virtual void OnBegin() {}
  virtual void OnHit(int) {}  // from 0 on
  // The caster's part: it moves, rests and is free. Who overrides Animate ends it with ReleaseCaster.
  virtual void Move();
  virtual Routine Animate();
  void ReleaseCaster();
  double moveSeconds_ = .4, restSeconds_ = .1;

  void PlaySound(std::string_view soundKey) const;
  // What an effect of this cast has to know of it.
  EffectLook Look() const;
  int OwnerId() const;
  // Where the nearest enemies stand now.
  std::vector<Enemy> GetNearMonsterList(Vec2 from, size_t most) const;

  PlayerEntity* playerEnt_ = nullptr;
  std::string skillKey_;
  // Of the cast under way.
  AttackTypeEnum attackType_ = AttackTypeEnum::None;
  Vec2 startPosition_;
  bool isFlip_ = false;
  // The caster as he is seen: what strikes goes by the fight, what shines by his picture.
  Vec2 seenAt_;
  bool isSeenRight_ = false;
  int hits_ = 0;

 private:
  RoutineHandle play_, animation_;
};

// Whether units can carry out the skill, and what does it for one of them; nullptr for other keys.
bool IsSkillWithBehavior(std::string_view skillKey);
SkillBehaviorBase* AddSkillBehavior(PlayerEntity& entity, std::string_view skillKey);
// Has the pictures of a skill read that will be cast in a moment.
void ExpectSkill(std::string_view skillKey);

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
