// Hits of the basic attack and of skills: finds the targets, calculates the damage and applies it by the
// rules of the current kind of stage.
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
// Returns the target that the collider belongs to. Returns nullptr if it is `playerEnt` itself or a member of
// its team (except NPCs), or if the collider belongs to no ObjectEntity.
ObjectEntity* GetWhenAttackTargetTrue(const Collider& collider, const PlayerEntity& playerEnt);
void OnCheckAddObjectList(const Collider& collider, const PlayerEntity& playerEnt,
                          std::vector<ObjectEntity*>& targetObjectList);
}  // namespace SkillTriggerEnterToAddTargetObjectListSystem

// Hits an enemy that the dash, a thrown blade or the twister has reached.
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
// Returns the number of hits of one cast. It depends on the level of the player's own skill, even if another
// unit casts.
int GetReplayCount(std::string_view skillKey);
}  // namespace SkillAttackReplayCountSystem

}  // namespace Tessera
