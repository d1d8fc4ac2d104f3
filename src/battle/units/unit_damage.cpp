#include "battle/units/unit_damage.h"

#include <algorithm>

#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_targeting.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/joystick.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_casting.h"

namespace Tessera {

namespace {
constexpr double kKnockBackWay = .2, kKnockBackSeconds = 1;
}  // namespace

// --- Damage and HP

void PlayerDamageSystem::OnSkillDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType) {
  if (monster.AvatarStatusType != AvatarStatusEnum::Die) OnDamageToMonster(monster, damage, stageType);
}

void PlayerDamageSystem::OnDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType) {
  if (!StageKind::Of(stageType).isHarmless) monster.BattleDataUse.SetHpMinus(damage);
}

void PlayerDamageSystem::OnDamageToPlayer(PlayerEntity& entity, double damage) {
  entity.BattleDataUse.SetHpMinus(damage);
}

void PlayerDamageSystem::OnDamageUI(const NumberStart& at, double damage, AttackTypeEnum attackType) {
  DamageUIManager* numbers = FindScreen<DamageUIManager>();
  if (!numbers) return;
  const bool isSkill = attackType >= AttackTypeEnum::NormalSkill;
  switch (attackType) {
    case AttackTypeEnum::Normal:
    case AttackTypeEnum::NormalSkill:
      return numbers->OnShowDamage(damage, at, isSkill);
    case AttackTypeEnum::Critical:
    case AttackTypeEnum::CriticalSkill:
      return numbers->OnShowCriticalDamage(damage, at, isSkill);
    case AttackTypeEnum::SuperCritical:
    case AttackTypeEnum::SuperCriticalSkill:
      return numbers->OnShowSuperCriticalDamage(damage, at, isSkill);
    case AttackTypeEnum::HyperCritical:
    case AttackTypeEnum::HyperCriticalSkill:
      return numbers->OnShowHyperCriticalDamage(damage, at, isSkill);
    case AttackTypeEnum::None:
      return;
  }
}

void PlayerHpSystem::OnResetHp(PlayerEntity& entity) {
  entity.BattleDataUse.SetFullHp(entity.BattleDataUse.FullHp);
}

// --- Death

bool PlayerDieSystem::IsDie(const PlayerEntity& entity) {
  return entity.AvatarStatusType == AvatarStatusEnum::Die;
}

void PlayerDieSystem::OnCheckDie(PlayerEntity& entity, StageEnum) {
  if (entity.BattleDataUse.IsRemainHp()) return;
  OnStartDieProcess(entity);
}

void PlayerDieSystem::OnStartDieProcess(PlayerEntity& entity) {
  PlayerBehaviorAnimationSystem::OnDie(entity);
  const StageKind& stage = StageKind::Played();
  if (!entity.IsOwner) {
    if (!stage.whenOtherDies) return entity.OnRelease();
    // Don't fade out a name that has already faded: it would flash up again.
    if (entity.PlayerNicknameCom->Object().Opacity() == 1) entity.PlayerNicknameCom->OnFadeAfter(0);
    // The fallen unit stays on the field until the stage ends. The stage releases only units in
    // ObjectEntList, but units that look for an enemy remove the dead from that list. So the fallen unit
    // needs a handler of its own.
    UpdateManager::GetInstance().StageChangeEvent.Add([fallen = Handle<PlayerEntity>(&entity)] {
      if (fallen) fallen->OnRelease();
    });
    return stage.whenOtherDies();
  }
  if (stage.whenHeroDies) return stage.whenHeroDies();
  if (JoystickSystem* joystick = FindScreen<JoystickSystem>()) joystick->OnJoystickClose();
  if (PlayerDieUIManager* overlay = FindScreen<PlayerDieUIManager>()) overlay->OnFadeInOutUITween(.5, 1, .5);
  StageStartSystem::OnStart(StageEnum::MainWorld);
}

// --- Pushes and stuns

void PlayerMonsterAttackKnockBackSystem::OnStartCheckKnockBackMonster(PlayerEntity& attacker,
                                                                      MonsterEntity& monster) {
  const Vec2 at = monster.Object().WorldPosition();
  const bool isPushedRight = attacker.Object().WorldPosition().x < at.x;
  const double pushed = at.x + (isPushedRight ? kKnockBackWay : -kKnockBackWay);
  // Otherwise repeated pushes could move the monster out of reach.
  const double held = std::clamp(pushed, SettingSTO::MonsterSpawnBoxStartX, SettingSTO::MonsterSpawnBoxEndX);
  monster.BehaviorCom->OnKnockBack({held, at.y}, kKnockBackSeconds);
}

void PlayerStunSystem::OnStun(PlayerEntity& entity, double stunSeconds) {
  entity.RemainStun = stunSeconds;
  entity.AvatarStatusType = AvatarStatusEnum::Stun;
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(entity);
  PlayerTargetMonsterSystem::OnClearTargeting(entity);
  entity.PlayerSkillCom->BehaviorStun->OnPlay(stunSeconds);
  SkillActiveSlotStopSystem::OnStopSlotUse(entity);
  JoystickSystem* joystick = FindScreen<JoystickSystem>();
  if (joystick && entity.IsOwner) joystick->OnJoystickClose();
}

void PlayerStunSystem::OnStopStun(PlayerEntity& entity) {
  entity.PlayerSkillCom->BehaviorStun->OnStop();
  PlayerBehaviorAnimationSystem::OnFind(entity);
  SkillActiveSlotStopSystem::OnStartSlotUse(entity);
  JoystickSystem* joystick = FindScreen<JoystickSystem>();
  if (joystick && entity.IsOwner) joystick->OnJoystickOpen();
}

}  // namespace Tessera
