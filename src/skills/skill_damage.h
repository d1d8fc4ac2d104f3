// Every hit of the basic attack and of skills: who stands in its way, how much it takes, and what follows for
// whom it hits in the kind of stage being played.
#pragma once

#include <string_view>
#include <vector>

#include "battle/stage/stage_records.h"
#include "battle/units/unit_enums.h"
#include "engine/vec2.h"

namespace Tessera {

class Collider;
class ObjectEntity;
class PlayerEntity;

class SkillDamageSystem {
 public:
  double GetSkillDamage(const PlayerEntity& playerEnt, std::string_view skillKey, AttackTypeEnum attackType);
  double GetDefaultDamage(const PlayerEntity& playerEnt, AttackTypeEnum attackType);
};

class SkillHitBoxSystem {
 public:
  void OnBoxCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey, Vec2 startPosition,
                                  double hitBoxX, double hitBoxY, AttackTypeEnum attackType);
  void OnCircleCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey, Vec2 startPosition,
                                     double hitBoxCircleRadius, AttackTypeEnum attackType);

 private:
  void SendDamage(PlayerEntity& entity, std::string_view skillKey, const std::vector<Collider*>& touched,
                  AttackTypeEnum attackType);
};

class SkillTriggerEnterToAddTargetObjectListSystem {
 public:
  // Whom the unit hits by touching the collider; nullptr for itself, its own team and everything lifeless.
  ObjectEntity* GetWhenAttackTargetTrue(const Collider& collider, const PlayerEntity& playerEnt) const;
  void OnCheckAddObjectList(const Collider& collider, const PlayerEntity& playerEnt,
                            std::vector<ObjectEntity*>& targetObjectList) const;
};

// Hits by touch: the dash and thrown things.
class SkillTriggerEnterToQuickAttackSystem {
 public:
  void OnAttackProcess(PlayerEntity* playerEnt, const Collider& collider, AttackTypeEnum attackType);
};

class SkillSendBulletDamageProcessSystem {
 public:
  void OnStartDamageProcess(PlayerEntity& playerEnt, std::string_view skillKey, ObjectEntity& target,
                            AttackTypeEnum attackType);
  void OnStartDefaultDamageProcess(PlayerEntity& playerEnt,
                                   const std::vector<ObjectEntity*>& targetObjectList,
                                   AttackTypeEnum attackType, bool isKnockBack);
  void SetSendDamage(PlayerEntity& sender, ObjectEntity& target, double damage, StageEnum stageType,
                     AttackTypeEnum attackType, bool isKnockBack);
};

class SkillAttackReplayCountSystem {
 public:
  // How often one cast of the skill strikes at the player's level of it.
  int GetReplayCount(std::string_view skillKey) const;
};

}  // namespace Tessera
