#include "skills/skill_damage.h"

#include <cmath>

#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/show/hit_show.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_labels.h"
#include "core/events/update_manager.h"
#include "engine/physics.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "skills/skill_data_info.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

namespace SkillHitBoxSystem {
static void SendDamage(PlayerEntity& entity, std::string_view skillKey, const std::vector<Collider*>& touched,
                       AttackTypeEnum attackType);
}  // namespace SkillHitBoxSystem

namespace {

// A hit by the dash, a thrown blade or the twister does as much damage as a hit by this skill.
constexpr std::string_view kContactDamageSkill = "Item_Skill_Active_04";

double DamageOfTier(const BattleData& numbers, AttackTypeEnum attackType) {
  switch (attackType) {
    case AttackTypeEnum::Normal:
    case AttackTypeEnum::NormalSkill:
      return numbers.NormalDamage;
    case AttackTypeEnum::Critical:
    case AttackTypeEnum::CriticalSkill:
      return numbers.CriticalDamage;
    case AttackTypeEnum::SuperCritical:
    case AttackTypeEnum::SuperCriticalSkill:
      return numbers.SuperCriticalDamage;
    case AttackTypeEnum::HyperCritical:
    case AttackTypeEnum::HyperCriticalSkill:
      return numbers.HyperCriticalDamage;
    default:
      return 0;
  }
}

void HitMonster(PlayerEntity& sender, MonsterEntity& monster, double damage, StageEnum stageType,
                AttackTypeEnum attackType, bool isKnockBack) {
  if (monster.AvatarStatusType == AvatarStatusEnum::Die) return;
  PlayerDamageSystem::OnSkillDamageToMonster(monster, damage, stageType);
  ShowHit(sender, *monster.ObjectEnt, damage, attackType);
  // If the monster dies, its pooled object may already be in use for a new monster.
  const Handle<MonsterEntity> thisLife = monster;
  MonsterDieSystem::OnCheckDie(monster, stageType);
  if (!thisLife || monster.AvatarStatusType == AvatarStatusEnum::Die) return;
  monster.SetBehaviorResume();
  MonsterWorldHpBarSystem::OnUpdateUI(monster);
  if (isKnockBack && !sender.IsPartner)
    PlayerMonsterAttackKnockBackSystem::OnStartCheckKnockBackMonster(sender, monster);
}

void HitPlayer(PlayerEntity& sender, PlayerEntity& target, double damage, StageEnum stageType,
               AttackTypeEnum attackType) {
  if (target.AvatarStatusType == AvatarStatusEnum::Die) return;
  PlayerDamageSystem::OnDamageToPlayer(target, damage);
  ShowHit(sender, *target.ObjectEnt, damage, attackType);
  PlayerDieSystem::OnCheckDie(target, stageType);
  if (target.AvatarStatusType != AvatarStatusEnum::Die) PlayerWorldHpBarSystem::OnUpdateUI(target);
}

}  // namespace

// --- Amount of damage

double SkillDamageSystem::GetSkillDamage(const PlayerEntity& playerEnt, std::string_view skillKey,
                                         AttackTypeEnum attackType) {
  const int level = SkillDataInfoSystem::GetSkillLevel(skillKey);
  const double factor =
      Calculation::CalculationSkillStatSystem::GetActiveSkillDamageStatValue(skillKey, level);
  return DamageOfTier(playerEnt.BattleDataUse, attackType) * factor;
}

double SkillDamageSystem::GetDefaultDamage(const PlayerEntity& playerEnt, AttackTypeEnum attackType) {
  return DamageOfTier(playerEnt.BattleDataUse, attackType);
}

int SkillAttackReplayCountSystem::GetReplayCount(std::string_view skillKey) {
  const ActiveSkillInfo& info = SkillDataInfoSystem::GetActiveSkillInfo(skillKey);
  const int level = SkillDataInfoSystem::GetSkillLevel(skillKey);
  int step = 0;
  for (const int border : {10, 30, 60, 100}) step += level >= border;
  return int(info.Start_Target_Count + std::floor(float(step) * info.Classup_Target_Count));
}

// --- Targets

ObjectEntity* SkillTriggerEnterToAddTargetObjectListSystem::GetWhenAttackTargetTrue(
    const Collider& collider, const PlayerEntity& playerEnt) {
  if (!collider.Object().HasTag("ObjectEntity")) return nullptr;
  ObjectEntity* target = collider.Object().Get<ObjectEntity>();
  if (!target || target == playerEnt.ObjectEnt) return nullptr;
  const bool isFriend = target->ObjectEntityType != ObjectEntityEnum::Npc &&
                        target->TeamNumber == playerEnt.ObjectEnt->TeamNumber;
  return isFriend ? nullptr : target;
}

void SkillTriggerEnterToAddTargetObjectListSystem::OnCheckAddObjectList(
    const Collider& collider, const PlayerEntity& playerEnt, std::vector<ObjectEntity*>& targetObjectList) {
  if (ObjectEntity* target = GetWhenAttackTargetTrue(collider, playerEnt)) targetObjectList.push_back(target);
}

void SkillHitBoxSystem::OnBoxCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey,
                                                   Vec2 startPosition, double hitBoxX, double hitBoxY,
                                                   AttackTypeEnum attackType) {
  std::vector<Collider*> touched;
  GamePhysics().OverlapBox(startPosition, {hitBoxX, hitBoxY}, touched);
  SendDamage(entity, skillKey, touched, attackType);
}

void SkillHitBoxSystem::OnCircleCaptureThenSendDamage(PlayerEntity& entity, std::string_view skillKey,
                                                      Vec2 startPosition, double hitBoxCircleRadius,
                                                      AttackTypeEnum attackType) {
  std::vector<Collider*> touched;
  GamePhysics().OverlapCircle(startPosition, hitBoxCircleRadius, touched);
  SendDamage(entity, skillKey, touched, attackType);
}

void SkillHitBoxSystem::SendDamage(PlayerEntity& entity, std::string_view skillKey,
                                   const std::vector<Collider*>& touched, AttackTypeEnum attackType) {
  std::vector<Handle<ObjectEntity>> targets;
  for (const Collider* collider : touched)
    if (ObjectEntity* target =
            SkillTriggerEnterToAddTargetObjectListSystem::GetWhenAttackTargetTrue(*collider, entity))
      targets.push_back(target);
  // Checks each target again, because a hit may end the stage and remove the others.
  for (const Handle<ObjectEntity>& target : targets)
    if (target)
      SkillSendBulletDamageProcessSystem::OnStartDamageProcess(entity, skillKey, *target, attackType);
}

void SkillTriggerEnterToQuickAttackSystem::OnAttackProcess(PlayerEntity* playerEnt, const Collider& collider,
                                                           AttackTypeEnum attackType) {
  ObjectEntity* target = collider.Object().Get<ObjectEntity>();
  if (!playerEnt || !target || target->TeamNumber == playerEnt->ObjectEnt->TeamNumber) return;
  SkillSendBulletDamageProcessSystem::OnStartDamageProcess(*playerEnt, kContactDamageSkill, *target,
                                                           attackType);
}

// --- Applying the damage

void SkillSendBulletDamageProcessSystem::OnStartDamageProcess(PlayerEntity& playerEnt,
                                                              std::string_view skillKey, ObjectEntity& target,
                                                              AttackTypeEnum attackType) {
  const double damage = SkillDamageSystem::GetSkillDamage(playerEnt, skillKey, attackType);
  SetSendDamage(playerEnt, target, damage, RunData<StageContainer>().PlayStageType, attackType, false);
}

void SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(
    PlayerEntity& playerEnt, const std::vector<ObjectEntity*>& targetObjectList, AttackTypeEnum attackType,
    bool isKnockBack) {
  const double damage = SkillDamageSystem::GetDefaultDamage(playerEnt, attackType);
  const StageEnum stageType = RunData<StageContainer>().PlayStageType;
  for (ObjectEntity* target : targetObjectList)
    SetSendDamage(playerEnt, *target, damage, stageType, attackType, isKnockBack);
}

void SkillSendBulletDamageProcessSystem::SetSendDamage(PlayerEntity& sender, ObjectEntity& target,
                                                       double damage, StageEnum stageType,
                                                       AttackTypeEnum attackType, bool isKnockBack) {
  const StageKind& stage = StageKind::Of(stageType);
  if (stage.isRecorded) {
    RunData<StageContainer>().AddHitDamage(damage);
    UpdateManager::GetInstance().MonsterHitEvent.Raise();
  }
  if (stage.isHarmless) return ShowHit(sender, target, damage, attackType);
  if (MonsterEntity* monster = target.MonsterEnt.Get())
    return HitMonster(sender, *monster, damage, stageType, attackType, isKnockBack && stage.hasPush);
  if (PlayerEntity* player = target.PlayerEnt.Get())
    HitPlayer(sender, *player, damage, stageType, attackType);
}

}  // namespace Tessera
