// The attacks and casts of units. Each kind is a component, which a unit keeps and uses again.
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

// Base of the active skills except the dash. The hits come at even intervals within one second, unless a
// skill overrides Strike. The caster moves only at the beginning, and can then act again while more hits
// follow. Each skill adds its area, effects and sounds.
//
// Before OnPlay, the caller registers OnStop and OnCancel with the SkillManager, which runs them if the cast
// is stopped or cancelled.
class SkillBehaviorBase : public Component {
 public:
  struct Enemy {
    Vec2 at, picturePosition;  // position in the fight, position of the picture
  };

  void OnInit(PlayerEntity& entity, std::string_view skillKey);
  // Starts the cast. If the previous one is still running, cancels both.
  void OnPlay(AttackTypeEnum attackType);
  virtual void OnCancel();  // ends the routines of the cast
  virtual void OnStop();    // overrides also remove the cast's effects

  // True for casts of the hero's friends. They look and sound weaker, so that the hero's own casts stand out.
  bool IsQuiet() const;

 protected:
  virtual Routine Strike();
  virtual void OnBegin() {}
  virtual void OnHit(int) {}  // number of the hit, from 0
  // Animate calls Move, waits until the caster has moved and rested, and frees it with ReleaseCaster. An
  // override of Animate must also end with ReleaseCaster.
  virtual void Move();
  virtual Routine Animate();
  void ReleaseCaster();
  double moveSeconds_ = .4, restSeconds_ = .1;

  void PlaySound(std::string_view soundKey) const;
  // Describes this cast for its effects.
  EffectLook Look() const;
  int OwnerId() const;
  // Returns up to `most` enemies, the nearest first.
  std::vector<Enemy> GetNearMonsterList(Vec2 from, size_t most) const;

  PlayerEntity* playerEnt_ = nullptr;
  std::string skillKey_;
  // State of the current cast.
  AttackTypeEnum attackType_ = AttackTypeEnum::None;
  Vec2 startPosition_;
  bool isFlip_ = false;
  // Position and direction of the caster's picture, for the effects. They may differ from startPosition_ and
  // isFlip_, the position and direction in the fight.
  Vec2 picturePosition_;
  bool isSeenRight_ = false;
  int hits_ = 0;

 private:
  RoutineHandle play_, animation_;
};

// Apart from the dash, only skills with a behaviour can be cast. AddSkillBehavior returns nullptr for the
// dash and for skills without a behaviour.
bool IsSkillWithBehavior(std::string_view skillKey);
SkillBehaviorBase* AddSkillBehavior(PlayerEntity& entity, std::string_view skillKey);
// Loads the pictures of a skill that will soon be ready.
void ExpectSkill(std::string_view skillKey);

// The three blows of the basic attack.
class SkillBehaviorDefaultAttack : public Component {
 public:
  void OnInit(PlayerEntity& entity);
  // Does nothing while an attack is still running.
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
  // Buffers of Hit, kept to reuse their memory.
  std::vector<Collider*> touched_;
  std::vector<ObjectEntity*> targets_;
};

// The stars around the head of a stunned unit.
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
