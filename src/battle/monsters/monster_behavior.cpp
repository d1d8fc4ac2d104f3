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
constexpr double kAttackSeconds = 2;  // with the pause after it
constexpr double kArrived = 1e-5;

bool Passes(MonsterEntity& monster, double seconds) {
  monster.RemainSeconds -= seconds;
  return monster.RemainSeconds <= 0;
}

void KnockBack(MonsterEntity& monster, Vec2 target, double seconds) {
  monster.AvatarStatusType = AvatarStatusEnum::KnockBack;
  monster.RemainSeconds = seconds;
  GameTweens().Stop(monster);
  GameTweens().Start(monster, 0, 1, kKnockBackSeconds,
                     [&monster, from = monster.Object().WorldPosition(), target](double share) {
                       monster.MonsterRigidbody->MovePosition(from + (target - from) * share);
                     });
}

}  // namespace

// --- The loops

void MonsterBehaviorComponent::OnAwake() {
  monsterEnt_ = Object().Get<MonsterEntity>();
}

void MonsterBehaviorComponent::OnPhysicsStep(double seconds) {
  if (isLoopRunning_ && RunData<GetDataRealTime>().IsBattleStart) Act(seconds);
}

void MonsterBehaviorComponent::Walk(Vec2 goal, double seconds) {
  const Vec2 at = Object().WorldPosition();
  const double distance = Distance(at, goal);
  if (distance <= kArrived) return;
  const Vec2 direction = (goal - at) * (1 / distance);
  const ObjectEntity* enemy = monsterEnt_->TargetingCom.TargetObjectEnt.Get();
  MonsterFlipSystem::OnCheckDirection(*monsterEnt_, enemy ? enemy->Object().WorldPosition() - at : direction);
  monsterEnt_->MonsterRigidbody->MovePosition(at +
                                              direction * (seconds * monsterEnt_->BattleDataUse.MoveSpeed));
}

void MonsterAnimationComponent::Act(double seconds) {
  MonsterEntity& monster = *monsterEnt_;
  switch (monster.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      if (!Passes(monster, seconds)) return;
      if (monster.TargetKindType == MonsterTargetKindEnum::Around) {
        MonsterTargetFindSystem::OnSetAround(monster);
      } else {
        MonsterTargetObjectFindSystem::OnSetTargetObjectPosition(monster);
      }
      return MonsterAnimalBehaviorAnimationSystem::OnMove(monster);
    case AvatarStatusEnum::Move:
      if (!monster.TargetingCom.IsTargetPosition)
        return MonsterAnimalBehaviorAnimationSystem::OnFind(monster);
      Walk(monster.TargetingCom.TargetPosition, seconds);
      if (!MonsterTargetingSystem::IsArrivedTargetPosition(monster)) return;
      MonsterTargetingSystem::OnTargetingClear(monster);
      if (monster.IsBoss) monster.MonsterAnimator->SetTrigger("OnAttack");
      return MonsterAnimalBehaviorAnimationSystem::OnFind(monster);
    case AvatarStatusEnum::KnockBack:
      if (Passes(monster, seconds)) MonsterAnimalBehaviorAnimationSystem::OnFind(monster);
      return;
    default:
      return;
  }
}

void MonsterHumanBehaviorComponent::Act(double seconds) {
  MonsterEntity& monster = *monsterEnt_;
  switch (monster.AvatarStatusType) {
    case AvatarStatusEnum::Find:
      if (!MonsterObjectTargetingSystem::OnFindTarget(monster))
        return MonsterHumanBehaviorAnimationSystem::OnWait(monster, kRestSeconds);
      return MonsterHumanBehaviorAnimationSystem::OnMove(monster);
    case AvatarStatusEnum::Move:
      if (!monster.TargetingCom.TargetObjectEnt) return MonsterHumanBehaviorAnimationSystem::OnFind(monster);
      Walk(MonsterObjectTargetingSystem::GetTargetPosition(monster), seconds);
      if (!MonsterObjectTargetingSystem::IsArrivedToObject(monster)) return;
      MonsterTargetingSystem::OnTargetingClear(monster);
      MonsterHumanBehaviorAnimationSystem::OnStartAttackAnim(monster, kAttackSeconds);
      return EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay("Effect_Human_Monster_Attack",
                                                                  *monster.ObjectEnt, monster.IsFlip);
    case AvatarStatusEnum::AttackDelay:
    case AvatarStatusEnum::Waiting:
    case AvatarStatusEnum::KnockBack:
      if (Passes(monster, seconds)) MonsterHumanBehaviorAnimationSystem::OnFind(monster);
      return;
    default:
      return;
  }
}

// --- State and animation

void MonsterAnimalBehaviorAnimationSystem::OnFind(MonsterEntity& monster) {
  monster.AvatarStatusType = AvatarStatusEnum::Find;
  monster.RemainSeconds = kRestSeconds;
  monster.MonsterAnimator->SetBool("IsRun", false);
}

void MonsterAnimalBehaviorAnimationSystem::OnMove(MonsterEntity& monster) {
  monster.AvatarStatusType = AvatarStatusEnum::Move;
  monster.MonsterAnimator->SetBool("IsRun", true);
}

void MonsterAnimalBehaviorAnimationSystem::OnDie(MonsterEntity& monster) {
  monster.AvatarStatusType = AvatarStatusEnum::Die;
}

void MonsterAnimalBehaviorAnimationSystem::OnKnockBack(MonsterEntity& monster, Vec2 target, double seconds) {
  KnockBack(monster, target, seconds);
  monster.MonsterAnimator->SetBool("IsRun", false);
}

void MonsterHumanBehaviorAnimationSystem::OnFind(MonsterEntity& monster) {
  monster.AvatarStatusType = AvatarStatusEnum::Find;
  monster.MonsterAnimator->SetTrigger("OnIdle");
}

void MonsterHumanBehaviorAnimationSystem::OnMove(MonsterEntity& monster) {
  monster.AvatarStatusType = AvatarStatusEnum::Move;
  monster.MonsterAnimator->SetTrigger("OnMove");
}

void MonsterHumanBehaviorAnimationSystem::OnStartAttackAnim(MonsterEntity& monster, double seconds) {
  monster.AvatarStatusType = AvatarStatusEnum::AttackDelay;
  monster.RemainSeconds = seconds;
  monster.MonsterAnimator->SetTrigger(Chance().Whole(0, 3) == 1 ? "OnAttackNormal3" : "OnAttackNormal");
}

void MonsterHumanBehaviorAnimationSystem::OnWait(MonsterEntity& monster, double seconds) {
  monster.AvatarStatusType = AvatarStatusEnum::Waiting;
  monster.RemainSeconds = seconds;
  monster.MonsterAnimator->SetTrigger("OnIdle");
}

void MonsterHumanBehaviorAnimationSystem::OnKnockBack(MonsterEntity& monster, Vec2 target, double seconds) {
  KnockBack(monster, target, seconds);
  monster.MonsterAnimator->SetTrigger("OnIdle");
}

}  // namespace Tessera
