// Skills whose hits travel: blades that are thrown at the nearest enemies, and a twister that hunts by
// itself.
#pragma once

#include <vector>

#include "skills/skill_behaviors.h"

namespace Tessera {

// One blade on its way. It strikes whoever it touches, also where it comes to rest.
class SkillBehaviorSwordThrowDamageBullet : public Component {
 public:
  using Enemy = SkillBehaviorBase::Enemy;
  void OnStart(PlayerEntity& entity, const Enemy& target, AttackTypeEnum attackType, const EffectLook& look);
  void OnTriggerEnter(Collider& collider) override;

  // Equips an object of the template of the same name.
  static void Equip(SceneObject& object);

 private:
  void OnPlayBombEffect(Vec2 target, const EffectLook& look) const;
  SceneObject* picture_ = nullptr;  // flies from figure to figure, beside what strikes
  Handle<PlayerEntity> playerEnt_;
  AttackTypeEnum currentAttackType_ = AttackTypeEnum::None;
};

class SkillBehaviorSwordThrowDamage : public SkillBehaviorBase {
 public:
  void OnCancel() override;
  void OnStop() override;

 protected:
  Routine Strike() override;
  void Move() override;

 private:
  void GiveBackSwords();
  std::vector<Handle<SceneObject>> swords_;
};

// The twister goes on when its caster is struck down or casts something else, until its time is over.
class SkillBehaviorTornadoTracker : public SkillBehaviorBase {
 public:
  void OnStop() override;

 protected:
  Routine Strike() override;

 private:
  Routine Hunt();
  Routine StrikeAround();
  void Vanish();

  Handle<SceneObject> tornado_;
  RoutineHandle hunt_, strikes_;
};

// The pools' templates of what flies.
void AddThrownTemplates();

}  // namespace Tessera
