#include "battle/units/unit_behavior.h"

#include <algorithm>
#include <cmath>

#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_targeting.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_chance.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_casting.h"

namespace Tessera {

namespace {
constexpr double kDashDistance = 1.5;  // minimum distance from which a unit dashes to its target
constexpr double kTurnsThumb = .1;  // how far to the side, 0 to 1, the joystick has to point to turn the hero
}  // namespace

void PlayerBehaviorComponent::OnAwake() {
  playerEnt_ = Object().Get<PlayerEntity>();
}

void PlayerBehaviorComponent::OnPhysicsStep(double seconds) {
  if (!isLoopRunning_ || !RunData<GetDataRealTime>().IsBattleStart) return;
  PlayerEntity& unit = *playerEnt_;
  switch (unit.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      return Find();
    case AvatarStatusEnum::FindObject:
      return FindObject();
    case AvatarStatusEnum::Move:
      return Move(seconds);
    case AvatarStatusEnum::Attack:
      return Attack();
    case AvatarStatusEnum::CustomMove:
      return MoveByJoystick(seconds);
    case AvatarStatusEnum::Die:
      return OnStopBehavior();
    case AvatarStatusEnum::AttackDelay:
      if (!unit.IsAttackAnimationPlay && (unit.RemainAttackDelay -= seconds) < 0)
        PlayerBehaviorAnimationSystem::OnAttack(unit);
      return;
    case AvatarStatusEnum::Waiting:
      if ((unit.RemainWaitingDelay -= seconds) < 0) PlayerBehaviorAnimationSystem::OnFindObject(unit);
      return;
    case AvatarStatusEnum::Stun:
      if ((unit.RemainStun -= seconds) < 0) PlayerStunSystem::OnStopStun(unit);
      return;
    default:
      return;
  }
}

void PlayerBehaviorComponent::Find() {
  PlayerTargetMonsterSystem::OnClearTargeting(*playerEnt_);
  if (RunData<StageContainer>().isTown) return PlayerBehaviorAnimationSystem::OnIdle(*playerEnt_);
  PlayerTargetFindSystem::OnFindTarget(*playerEnt_);
}

void PlayerBehaviorComponent::FindObject() {
  if (RunData<StageContainer>().isTown) return PlayerBehaviorAnimationSystem::OnIdle(*playerEnt_);
  PlayerTargetObjectSystem::OnClearObjectTargeting(*playerEnt_);
  PlayerTargetObjectSystem::OnFindTargetObject(*playerEnt_);
}

void PlayerBehaviorComponent::Move(double seconds) {
  PlayerEntity& unit = *playerEnt_;
  if (unit.PlayerSkillCom->IsDashReady && PlayerTargetObjectSystem::GetTargetDistance(unit) > kDashDistance)
    return SkillPlaySystem::OnPlayDash(unit);

  if (unit.PlayerTargetingCom.IsTargeting) {
    Walk(PlayerTargetMonsterSystem::GetMoveObjectArriveTargetPosition(unit), seconds);
    if (!PlayerTargetMonsterSystem::IsArrivedToTargetPosition(unit)) return;
    PlayerTargetMonsterSystem::OnClearTargeting(unit);
    return PlayerBehaviorAnimationSystem::OnAttack(unit);
  }
  if (PlayerTargetObjectSystem::IsTargetDie(unit)) {
    PlayerTargetObjectSystem::OnClearObjectTargeting(unit);
    return PlayerBehaviorAnimationSystem::OnFindObject(unit);
  }
  Walk(PlayerTargetMonsterSystem::GetObjectTargetPosition(unit), seconds);
  if (PlayerTargetMonsterSystem::IsArrivedToTargetObject(unit)) PlayerBehaviorAnimationSystem::OnAttack(unit);
}

void PlayerBehaviorComponent::Walk(Vec2 direction, double seconds) {
  PlayerAvatarDirectionSystem::OnSetDirection(*playerEnt_, direction);
  PlayerBehaviorAnimationSystem::OnMove(*playerEnt_);
  Step(direction, seconds);
}

void PlayerBehaviorComponent::Step(Vec2 direction, double seconds) {
  const double way = seconds * playerEnt_->BattleDataUse.MoveSpeed;
  playerEnt_->PlayerRigidbody->MovePosition(Object().WorldPosition() + direction * way);
}

void PlayerBehaviorComponent::MoveByJoystick(double seconds) {
  if (!playerEnt_->IsOwner) return;
  PlayerManager& units = PlayerManager::GetInstance();
  PlayerTargetMonsterSystem::OnClearTargeting(*playerEnt_);
  const Vec2 direction = units.CustomMoveSys.Direction;
  // A thumb that rests, or points almost straight up or down, doesn't turn the hero.
  if (std::abs(direction.x) > kTurnsThumb)
    PlayerAvatarDirectionSystem::OnSetDirection(*playerEnt_, direction);
  PlayerBehaviorAnimationSystem::OnMoveOnlyAnimation(*playerEnt_);
  Step(direction, seconds);
}

void PlayerBehaviorComponent::Attack() {
  PlayerEntity& unit = *playerEnt_;
  if (PlayerTargetObjectSystem::IsTargetDie(unit) ||
      !PlayerTargetMonsterSystem::IsValidRangeTargetObject(unit)) {
    PlayerTargetObjectSystem::OnClearObjectTargeting(unit);
    return PlayerBehaviorAnimationSystem::OnFindObject(unit);
  }
  const AttackTypeEnum attackType = PlayerAttackSystem::GetAttackType(unit);
  PlayerAvatarDirectionSystem::OnSetDirectionByTargetObject(unit);
  if (attackType <= AttackTypeEnum::HyperCritical) {
    unit.PlayerSkillCom->BehaviorDefaultAttack->OnPlay(Chance().Whole(0, 3), attackType);
    return PlayerBehaviorAnimationSystem::OnAttackDelay(unit, unit.BattleDataUse.AttackDelay);
  }
  if (unit.PlayerSkillCom->IsUseAutoSkill) {
    SkillPlaySystem::OnAutoPlay(unit, attackType);
  } else {
    SkillPlaySystem::OnManualPlay(unit, attackType);
  }
}

AttackTypeEnum PlayerAttackSystem::GetAttackType(PlayerEntity& entity) {
  // Auto-cast never takes skills from the queue of taps. If the queue counted here, the unit would wait for
  // these skills instead of making basic attacks.
  const bool isSkill = entity.PlayerSkillCom->IsUseAutoSkill
                           ? SkillActiveSlotSystem::IsReadyAutoSkillTrue(*entity.PlayerSkillCom)
                           : SkillWaitQueueSystem::IsWaitingSkillSlotTrue(entity);
  const BattleData& numbers = entity.BattleDataUse;
  // Chances can grow above 1, which IsTrue would report as an error.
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
