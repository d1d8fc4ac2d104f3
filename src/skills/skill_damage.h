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

namespace SkillDamageSystem {
double GetSkillDamage(const PlayerEntity& playerEnt, std::string_view skillKey, AttackTypeEnum attackType);
double GetDefaultDamage(const PlayerEntity& playerEnt, AttackTypeEnum attackType);
}  // namespace SkillDamageSystem

namespace SkillHitBoxSystem {
void OnBoxCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey, Vec2 startPosition,
                                double hitBoxX, double hitBoxY, AttackTypeEnum attackType);
void OnCircleCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey, Vec2 startPosition,
                                   double hitBoxCircleRadius, AttackTypeEnum attackType);
}  // namespace SkillHitBoxSystem

namespace SkillTriggerEnterToAddTargetObjectListSystem {
// Whom the unit hits by touching the collider; nullptr for itself, its own team and everything lifeless.
ObjectEntity* GetWhenAttackTargetTrue(const Collider& collider, const PlayerEntity& playerEnt);
void OnCheckAddObjectList(const Collider& collider, const PlayerEntity& playerEnt,
                          std::vector<ObjectEntity*>& targetObjectList);
}  // namespace SkillTriggerEnterToAddTargetObjectListSystem

// Hits by touch: the dash and thrown things.
namespace SkillTriggerEnterToQuickAttackSystem {
void OnAttackProcess(PlayerEntity* playerEnt, const Collider& collider, AttackTypeEnum attackType);
}  // namespace SkillTriggerEnterToQuickAttackSystem

namespace SkillSendBulletDamageProcessSystem {
void OnStartDamageProcess(PlayerEntity& playerEnt, std::string_view skillKey, ObjectEntity& target,
                          AttackTypeEnum attackType);
void OnStartDefaultDamageProcess(PlayerEntity& playerEnt, const std::vector<ObjectEntity*>& targetObjectList,
                                 AttackTypeEnum attackType, bool isKnockBack);
void SetSendDamage(PlayerEntity& sender, ObjectEntity& target, double damage, StageEnum stageType,
                   AttackTypeEnum attackType, bool isKnockBack);
}  // namespace SkillSendBulletDamageProcessSystem

namespace SkillAttackReplayCountSystem {
// How often one cast of the skill strikes at the player's level of it.
int GetReplayCount(std::string_view skillKey);
}  // namespace SkillAttackReplayCountSystem

}  // namespace Tessera
