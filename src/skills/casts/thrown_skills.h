// Skills whose hits travel: blades thrown at the nearest enemies, and a twister that chases enemies by
// itself.
#pragma once

#include <vector>

#include "skills/skill_behaviors.h"

namespace Tessera {

// A thrown blade. Hits every enemy that it touches, even after it has landed.
class SkillBehaviorSwordThrowDamageBullet : public Component {
 public:
  using Enemy = SkillBehaviorBase::Enemy;
  void OnStart(PlayerEntity& entity, const Enemy& target, AttackTypeEnum attackType, const EffectLook& look);
  void OnTriggerEnter(Collider& collider) override;

  // Adds the blade's components to a new pooled object.
  static void Equip(SceneObject& object);

 private:
  void OnPlayBombEffect(Vec2 target, const EffectLook& look) const;
  // The visible blade. It flies from the caster's picture to the target's, while the collider flies between
  // their positions in the fight.
  SceneObject* picture_ = nullptr;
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

// The twister keeps hunting even if its caster is stunned or casts something else.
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

// Registers the pool templates of the blade and the twister.
void AddThrownTemplates();

}  // namespace Tessera
