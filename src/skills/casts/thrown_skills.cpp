#include "skills/casts/thrown_skills.h"

#include <algorithm>

#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/world_manager.h"
#include "engine/clock.h"
#include "engine/object_pool.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "skills/skill_damage.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {

constexpr std::string_view kSword = "SkillBehaviorSwordThrowDamageBullet";
constexpr std::string_view kSwordEffect = "Effect_Skill_7_Sword_Throw_Damage";
constexpr std::string_view kBurstEffect = "Effect_Skill_7_Sword_Throw_Damage_Bomb";
constexpr size_t kMaxTargets = 5;
constexpr double kThrowPause = .1, kFlightSeconds = .3, kRestAfterThrows = .4;
constexpr double kSwordRadius = .5;

constexpr std::string_view kTwister = "SkillBehaviorTornadoTrackerBullet";
constexpr std::string_view kTwisterEffect = "Effect_Skill_9_Tornado_Tracker";
constexpr double kHuntSeconds = 3, kHuntSpeed = 3, kHuntRest = .5, kHuntArrived = .1;
constexpr double kHuntRadius = 2.25;

}  // namespace

void AddThrownTemplates() {
  GamePools().AddTemplate(kSword, SkillBehaviorSwordThrowDamageBullet::Equip);
  GamePools().AddTemplate(kTwister, [](SceneObject& object) { SceneObject::Create("Picture", &object); });
}

// --- One blade

void SkillBehaviorSwordThrowDamageBullet::Equip(SceneObject& object) {
  object.Add<Collider>(Collider::Shape::Circle, Vec2{kSwordRadius, kSwordRadius}).SetTrigger(true);
  object.Add<SkillBehaviorSwordThrowDamageBullet>().picture_ = &SceneObject::Create("Picture", &object);
}

void SkillBehaviorSwordThrowDamageBullet::OnStart(PlayerEntity& entity, const Enemy& target,
                                                  AttackTypeEnum attackType, const EffectLook& look) {
  playerEnt_ = entity;
  currentAttackType_ = attackType;
  const Vec2 from = entity.Object().WorldPosition(), seenFrom = Figure::Of(*entity.ObjectEnt).Place();
  const auto fly = [this, from, seenFrom, target](double share) {
    Object().SetWorldPosition(from + (target.at - from) * share);
    picture_->SetWorldPosition(seenFrom + (target.picturePosition - seenFrom) * share);
  };
  fly(0);
  EffectLook thread = look;
  thread.cast.victims = {seenFrom};
  EffectAttachPlaySystem::OnPlayEffect(kSwordEffect, *picture_, entity.ObjectEnt->ObjectInstanceId, false,
                                       thread);
  GameTweens().Start(*this, 0, 1, kFlightSeconds, fly,
                     {.ease = Ease::Linear, .onComplete = [this, target, look] {
                        OnPlayBombEffect(target.picturePosition, look);
                      }});
}

void SkillBehaviorSwordThrowDamageBullet::OnPlayBombEffect(Vec2 target, const EffectLook& look) const {
  if (playerEnt_)
    EffectTargetPositionPlaySystem::OnStartPositionEffect(
        target, kBurstEffect, playerEnt_->ObjectEnt->ObjectInstanceId, false, look);
}

void SkillBehaviorSwordThrowDamageBullet::OnTriggerEnter(Collider& collider) {
  if (collider.Object().HasTag("ObjectEntity"))
    SkillTriggerEnterToQuickAttackSystem::OnAttackProcess(playerEnt_.Get(), collider, currentAttackType_);
}

// --- Thrown blades

void SkillBehaviorSwordThrowDamage::Move() {
  PlayerBehaviorAnimationSystem::OnStartAttackAnim(*playerEnt_, 0);
}

Routine SkillBehaviorSwordThrowDamage::Strike() {
  SkillManager& skills = SkillManager::GetInstance();
  const std::vector<Enemy> targets = GetNearMonsterList(startPosition_, kMaxTargets);
  if (targets.empty()) {
    skills.ActionCancelEventSys.OnStartAndClear(*playerEnt_, skillKey_);
    co_return;
  }
  PlaySound("Sound_Skill_07");
  PlayerAttackHitEventSystem::OnSetReady(*playerEnt_);
  for (int i = 0; i < std::min(hits_, int(targets.size())); ++i) {
    co_await Seconds(kThrowPause);
    SceneObject& sword = ObjectPoolManager::GetInstance().GetEffect(kSword);
    swords_.push_back(sword);
    EffectLook look = Look();
    look.cast.hits = 1;
    sword.Get<SkillBehaviorSwordThrowDamageBullet>()->OnStart(*playerEnt_, targets[size_t(i)], attackType_,
                                                              look);
  }
  co_await Seconds(kRestAfterThrows);
  GiveBackSwords();
  skills.ActionCompleteEventSys.OnStartAndClear(*playerEnt_, skillKey_);
}

void SkillBehaviorSwordThrowDamage::GiveBackSwords() {
  for (const Handle<SceneObject>& sword : swords_)
    if (sword) ObjectPoolManager::GetInstance().ReleaseEffect(*sword);
  swords_.clear();
}

void SkillBehaviorSwordThrowDamage::OnCancel() {
  SkillBehaviorBase::OnCancel();
  GiveBackSwords();
}

void SkillBehaviorSwordThrowDamage::OnStop() {
  for (const std::string_view effect : {kSwordEffect, kBurstEffect})
    WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(OwnerId(), effect);
  SkillBehaviorBase::OnStop();
}

// --- The hunting twister

Routine SkillBehaviorTornadoTracker::Strike() {
  SkillManager& skills = SkillManager::GetInstance();
  if (hunt_.IsRunning()) {  // the previous twister is still there
    skills.ActionCancelEventSys.OnStartAndClear(*playerEnt_, skillKey_);
    co_return;
  }
  PlaySound("Sound_Skill_09");
  PlayerAttackHitEventSystem::OnSetReady(*playerEnt_);
  tornado_ = ObjectPoolManager::GetInstance().GetEffect(kTwister);
  tornado_->SetWorldPosition(startPosition_);
  SceneObject& picture = *tornado_->Children()[0];
  picture.SetWorldPosition(picturePosition_);
  EffectLook look = Look();
  look.cast.interval = kHuntSeconds / std::max(hits_, 1);
  EffectAttachPlaySystem::OnPlayEffect(kTwisterEffect, picture, OwnerId(), false, look);
  RestartRoutine(hunt_, Hunt(), this);
  RestartRoutine(strikes_, StrikeAround(), this);
  co_await Seconds(kHuntSeconds);
  Vanish();
  skills.ActionCompleteEventSys.OnStartAndClear(*playerEnt_, skillKey_);
}

Routine SkillBehaviorTornadoTracker::Hunt() {
  SceneObject& picture = *tornado_->Children()[0];
  std::vector<Enemy> target;
  for (double left = kHuntSeconds; left > 0;) {
    const Vec2 at = tornado_->WorldPosition();
    if (target.empty()) target = GetNearMonsterList(at, 1);
    if (target.empty()) break;
    const Vec2 way = target[0].at - at, seen = picture.WorldPosition();
    const double distance = way.Length();
    if (distance < kHuntArrived) {
      target.clear();
      left -= kHuntRest;
      co_await Seconds(kHuntRest);
      continue;
    }
    const double share = std::min(GameClock().FrameSeconds() * kHuntSpeed / distance, 1.);
    tornado_->SetWorldPosition(at + way * share);
    picture.SetWorldPosition(seen + (target[0].picturePosition - seen) * share);
    left -= GameClock().FrameSeconds();
    co_await NextFrame();
  }
  Vanish();
}

Routine SkillBehaviorTornadoTracker::StrikeAround() {
  std::vector<Collider*> touched;
  for (int i = 0; i < hits_ && tornado_; ++i) {
    GamePhysics().OverlapCircle(tornado_->WorldPosition(), kHuntRadius, touched);
    for (const Collider* collider : touched)
      if (collider->Object().HasTag("ObjectEntity"))
        SkillTriggerEnterToQuickAttackSystem::OnAttackProcess(playerEnt_, *collider, attackType_);
    co_await Seconds(kHuntSeconds / hits_);
  }
}

void SkillBehaviorTornadoTracker::Vanish() {
  hunt_.Stop();
  strikes_.Stop();
  WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(OwnerId(), kTwisterEffect);
  if (tornado_) ObjectPoolManager::GetInstance().ReleaseEffect(*tornado_);
  tornado_ = {};
}

void SkillBehaviorTornadoTracker::OnStop() {
  SkillBehaviorBase::OnStop();
  Vanish();
}

}  // namespace Tessera
