#include "battle/monsters/monster_behavior.h"

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_targeting.h"
#include "core/managers/get_data_real_time.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"

namespace Tessera {

namespace {

constexpr double kRestSeconds = 1, kKnockBackSeconds = .3;
constexpr double kAttackSeconds = 2;  // including the pause afterwards
constexpr double kArrived = 1e-5;

}  // namespace

void MonsterBehaviorComponent::OnAwake() {
  monsterEnt_ = Object().Get<MonsterEntity>();
}

void MonsterBehaviorComponent::OnStartBehavior() {
  OnFind();
  isLoopRunning_ = true;
}

void MonsterBehaviorComponent::OnPhysicsStep(double seconds) {
  if (isLoopRunning_ && RunData<GetDataRealTime>().IsBattleStart) Act(seconds);
}

void MonsterBehaviorComponent::Walk(Vec2 goal, double seconds) {
  const Vec2 at = Object().WorldPosition();
  const double distance = Distance(at, goal);
  if (distance <= kArrived) return;
  const Vec2 direction = (goal - at) * (1 / distance);
  MonsterFlipSystem::OnCheckDirection(*monsterEnt_, direction);
  monsterEnt_->MonsterRigidbody->MovePosition(at +
                                              direction * (seconds * monsterEnt_->BattleDataUse.MoveSpeed));
}

void MonsterBehaviorComponent::Push(Vec2 target, double seconds) {
  monsterEnt_->AvatarStatusType = AvatarStatusEnum::KnockBack;
  monsterEnt_->RemainSeconds = seconds;
  GameTweens().Stop(*monsterEnt_);
  GameTweens().Start(*monsterEnt_, 0, 1, kKnockBackSeconds,
                     [&monster = *monsterEnt_, from = Object().WorldPosition(), target](double share) {
                       monster.MonsterRigidbody->MovePosition(from + (target - from) * share);
                     });
}

bool MonsterBehaviorComponent::Passes(double seconds) {
  monsterEnt_->RemainSeconds -= seconds;
  return monsterEnt_->RemainSeconds <= 0;
}

// --- Monsters that walk about

void MonsterAnimationComponent::OnFind() {
  monsterEnt_->AvatarStatusType = AvatarStatusEnum::Find;
  monsterEnt_->RemainSeconds = kRestSeconds;
  monsterEnt_->MonsterAnimator->SetBool("IsRun", false);
}

void MonsterAnimationComponent::OnResume() {
  if (monsterEnt_->MonsterKindType == MonsterKindEnum::SpriteSheet) OnFind();
}

void MonsterAnimationComponent::OnKnockBack(Vec2 target, double seconds) {
  Push(target, seconds);
  monsterEnt_->MonsterAnimator->SetBool("IsRun", false);
}

void MonsterAnimationComponent::Act(double seconds) {
  MonsterEntity& monster = *monsterEnt_;
  switch (monster.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      if (!Passes(seconds)) return;
      if (monster.TargetKindType == MonsterTargetKindEnum::Around) {
        MonsterTargetFindSystem::OnSetAround(monster);
      } else {
        MonsterTargetObjectFindSystem::OnSetTargetObjectPosition(monster);
      }
      monster.AvatarStatusType = AvatarStatusEnum::Move;
      return monster.MonsterAnimator->SetBool("IsRun", true);
    case AvatarStatusEnum::Move:
      if (!monster.TargetingCom.IsTargetPosition) return OnFind();
      Walk(monster.TargetingCom.TargetPosition, seconds);
      if (!MonsterTargetingSystem::IsArrivedTargetPosition(monster)) return;
      MonsterTargetingSystem::OnTargetingClear(monster);
      if (monster.IsBoss) monster.MonsterAnimator->SetTrigger("OnAttack");
      return OnFind();
    case AvatarStatusEnum::KnockBack:
      if (Passes(seconds)) OnFind();
      return;
    default:
      return;
  }
}

// --- Human monsters

void MonsterHumanBehaviorComponent::OnFind() {
  monsterEnt_->AvatarStatusType = AvatarStatusEnum::Find;
  monsterEnt_->MonsterAnimator->SetTrigger("OnIdle");
}

void MonsterHumanBehaviorComponent::OnKnockBack(Vec2 target, double seconds) {
  Push(target, seconds);
  monsterEnt_->MonsterAnimator->SetTrigger("OnIdle");
}

void MonsterHumanBehaviorComponent::Act(double seconds) {
  MonsterEntity& monster = *monsterEnt_;
  const auto stay = [&monster](AvatarStatusEnum status, double lasts, std::string_view animation) {
    monster.AvatarStatusType = status;
    monster.RemainSeconds = lasts;
    monster.MonsterAnimator->SetTrigger(animation);
  };
  switch (monster.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      if (!MonsterObjectTargetingSystem::OnFindTarget(monster))
        return stay(AvatarStatusEnum::Waiting, kRestSeconds, "OnIdle");
      monster.AvatarStatusType = AvatarStatusEnum::Move;
      return;
    case AvatarStatusEnum::Move:
      if (!monster.TargetingCom.TargetObjectEnt) return OnFind();
      monster.MonsterAnimator->SetTrigger("OnMove");
      Walk(monster.TargetingCom.TargetObjectEnt->Object().WorldPosition(), seconds);
      if (!MonsterObjectTargetingSystem::IsArrivedToObject(monster)) return;
      MonsterTargetingSystem::OnTargetingClear(monster);
      monster.AvatarStatusType = AvatarStatusEnum::Attack;
      return;
    case AvatarStatusEnum::Attack:
      stay(AvatarStatusEnum::AttackDelay, kAttackSeconds,
           Chance().Whole(0, 3) == 1 ? "OnAttackNormal3" : "OnAttackNormal");
      // Not flipped here, because the effect is mirrored together with the body.
      return EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay("Effect_Human_Monster_Attack",
                                                                  *monster.ObjectEnt, false);
    case AvatarStatusEnum::AttackDelay:
    case AvatarStatusEnum::Waiting:
    case AvatarStatusEnum::KnockBack:
      if (Passes(seconds)) OnFind();
      return;
    default:
      return;
  }
}

}  // namespace Tessera
