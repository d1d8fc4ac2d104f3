#include "battle/units/unit_behavior.h"

#include <algorithm>

#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_chance.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {
constexpr double kDashDistance = 1.5;  // beyond it a unit dashes to its target when it can
}

void PlayerBehaviorComponent::OnAwake() {
  playerEnt_ = Object().Get<PlayerEntity>();
}

void PlayerBehaviorComponent::OnPhysicsStep(double seconds) {
  if (!isLoopRunning_ || !GetDataRealTime::IsBattleStart) return;
  PlayerEntity& unit = *playerEnt_;
  switch (unit.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      return Find();
    case AvatarStatusEnum::FindObject:
      return FindObject(seconds);
    case AvatarStatusEnum::Move:
      return Move(seconds);
    case AvatarStatusEnum::Attack:
      return Attack(seconds);
    case AvatarStatusEnum::CustomMove:
      return MoveByJoystick(seconds);
    case AvatarStatusEnum::Die:
      return OnStopBehavior();
    case AvatarStatusEnum::AttackDelay:
      if (!unit.IsAttackAnimationPlay && (unit.RemainAttackDelay -= seconds) < 0)
        PlayerManager::GetInstance().BehaviorAnimationSys.OnAttack(unit);
      return;
    case AvatarStatusEnum::Waiting:
      if ((unit.RemainWaitingDelay -= seconds) < 0)
        PlayerManager::GetInstance().BehaviorAnimationSys.OnFindObject(unit);
      return;
    case AvatarStatusEnum::Stun:
      if ((unit.RemainStun -= seconds) < 0) PlayerManager::GetInstance().StunSys.OnStopStun(unit);
      return;
    default:
      return;
  }
}

void PlayerBehaviorComponent::Find() {
  PlayerManager& units = PlayerManager::GetInstance();
  units.TargetMonsterSys.OnClearTargeting(*playerEnt_);
  if (DataManager::GetInstance().stageContainer->isTown)
    return units.BehaviorAnimationSys.OnIdle(*playerEnt_);
  units.TargetFindSys.OnFindTarget(*playerEnt_);
}

// Sets off at once: a step of standing between two targets would show as a stumble.
void PlayerBehaviorComponent::FindObject(double seconds) {
  PlayerManager& units = PlayerManager::GetInstance();
  units.TargetObjectSys.OnClearObjectTargeting(*playerEnt_);
  units.TargetObjectSys.OnFindTargetObject(*playerEnt_);
  if (playerEnt_->AvatarStatusType == AvatarStatusEnum::Move) Move(seconds);
}

void PlayerBehaviorComponent::Move(double seconds) {
  PlayerEntity& unit = *playerEnt_;
  PlayerManager& units = PlayerManager::GetInstance();
  if (unit.PlayerSkillCom->IsDashReady && units.TargetObjectSys.GetTargetDistance(unit) > kDashDistance)
    return SkillManager::GetInstance().PlaySys.OnPlayDash(unit);

  if (unit.PlayerTargetingCom.IsTargeting) {
    Walk(units.TargetMonsterSys.GetMoveObjectArriveTargetPosition(unit), seconds);
    if (!units.TargetMonsterSys.IsArrivedToTargetPosition(unit)) return;
    units.TargetMonsterSys.OnClearTargeting(unit);
    return units.BehaviorAnimationSys.OnAttack(unit);
  }
  if (units.TargetObjectSys.IsTargetDie(unit)) {
    units.TargetObjectSys.OnClearObjectTargeting(unit);
    return units.BehaviorAnimationSys.OnFindObject(unit);
  }
  Walk(units.TargetMonsterSys.GetObjectTargetPosition(unit), seconds);
  if (units.TargetMonsterSys.IsArrivedToTargetObject(unit)) units.BehaviorAnimationSys.OnAttack(unit);
}

void PlayerBehaviorComponent::Walk(Vec2 direction, double seconds) {
  PlayerManager& units = PlayerManager::GetInstance();
  units.AvatarDirectionSys.OnSetDirection(*playerEnt_, direction);
  units.BehaviorAnimationSys.OnMove(*playerEnt_);
  Step(direction, seconds);
}

void PlayerBehaviorComponent::Step(Vec2 direction, double seconds) {
  const double way = seconds * playerEnt_->BattleDataUse.MoveSpeed;
  playerEnt_->PlayerRigidbody->MovePosition(Object().WorldPosition() + direction * way);
}

void PlayerBehaviorComponent::MoveByJoystick(double seconds) {
  if (!playerEnt_->IsOwner) return;
  PlayerManager& units = PlayerManager::GetInstance();
  units.TargetMonsterSys.OnClearTargeting(*playerEnt_);
  const Vec2 direction = units.CustomMoveSys.Direction;
  units.AvatarDirectionSys.OnSetDirection(*playerEnt_, direction);
  units.BehaviorAnimationSys.OnMoveOnlyAnimation(*playerEnt_);
  Step(direction, seconds);
}

void PlayerBehaviorComponent::Attack(double seconds) {
  PlayerEntity& unit = *playerEnt_;
  PlayerManager& units = PlayerManager::GetInstance();
  if (units.TargetObjectSys.IsTargetDie(unit) || !units.TargetMonsterSys.IsValidRangeTargetObject(unit)) {
    units.TargetObjectSys.OnClearObjectTargeting(unit);
    units.BehaviorAnimationSys.OnFindObject(unit);
    if (unit.AvatarStatusType == AvatarStatusEnum::FindObject) FindObject(seconds);
    return;
  }
  const AttackTypeEnum attackType = units.AttackSys.GetAttackType(unit);
  units.AvatarDirectionSys.OnSetDirectionByTargetObject(unit);
  if (attackType <= AttackTypeEnum::HyperCritical) {
    unit.PlayerSkillCom->BehaviorDefaultAttack->OnPlay(Chance().Whole(0, 3), attackType);
    units.BehaviorAnimationSys.OnAttackDelay(unit, unit.BattleDataUse.AttackDelay);
    return;
  }
  SkillPlaySystem& skills = SkillManager::GetInstance().PlaySys;
  if (unit.PlayerSkillCom->IsUseAutoSkill) {
    skills.OnAutoPlay(unit, attackType);
  } else {
    skills.OnManualPlay(unit, attackType);
  }
}

AttackTypeEnum PlayerAttackSystem::GetAttackType(PlayerEntity& entity) {
  const SkillManager& skills = SkillManager::GetInstance();
  // Tapped skills wait as long as the unit casts by itself: counting them would keep it from striking.
  const bool isSkill = entity.PlayerSkillCom->IsUseAutoSkill
                           ? skills.ActiveSlotSys.IsReadyAutoSkillTrue(*entity.PlayerSkillCom)
                           : skills.WaitQueueSys.IsWaitingSkillSlotTrue(entity);
  const BattleData& numbers = entity.BattleDataUse;
  // Grown chances may well be above 1.
  const auto isHit = [](double chance) { return GetChance::IsTrue(std::min(chance, 1.)); };
  if (isHit(numbers.HyperCriticalChance))
    return isSkill ? AttackTypeEnum::HyperCriticalSkill : AttackTypeEnum::HyperCritical;
  if (isHit(numbers.SuperCriticalChance))
    return isSkill ? AttackTypeEnum::SuperCriticalSkill : AttackTypeEnum::SuperCritical;
  if (isHit(numbers.CriticalChance))
    return isSkill ? AttackTypeEnum::CriticalSkill : AttackTypeEnum::Critical;
  return isSkill ? AttackTypeEnum::NormalSkill : AttackTypeEnum::Normal;
}

}  // namespace Tessera
