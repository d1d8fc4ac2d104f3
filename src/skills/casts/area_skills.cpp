#include "skills/casts/area_skills.h"

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/world_manager.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "skills/skill_damage.h"

namespace Tessera {

namespace {

constexpr double kBoxBehind = .2, kBoxHeight = .4;
constexpr size_t kMaxMarked = 3;
constexpr double kLateSound = .5, kSecondLateSound = .1;
constexpr double kRushSeconds = .5, kRushRest = .4;  // seconds of a rush: attack animation, then idle
constexpr std::string_view kLightning = "Effect_Skill_2_Tornado";
constexpr Vec2 kLightningPlace{1, .4};
constexpr double kLightningStep = .5;
constexpr double kSlashPlace = 1.5, kSlashThrough = 2, kSlashSeconds = .2, kSlashBackSeconds = .3;

}  // namespace

AreaSkill::AreaSkill(const AreaSkillRow& row) : row_(row) {
  if (row.motion == AreaSkillRow::Motion::Rush) {
    moveSeconds_ = kRushSeconds;
    restSeconds_ = kRushRest;
  }
}

// --- Picture and sound

void AreaSkill::OnBegin() {
  if (!row_.sound.empty()) PlaySound(row_.sound);
  if (!row_.lateSounds[0].empty()) RestartRoutine(sound_, PlayLateSounds(), this);
  if (row_.effectAt == AreaSkillRow::EffectAt::Body) {
    EffectAttachPlaySystem::OnPlayEffect(row_.effect, *playerEnt_->PlayerBody, OwnerId(), false, Look());
  } else if (row_.effectAt == AreaSkillRow::EffectAt::Place) {
    Show();
  }
}

void AreaSkill::Show() {
  EffectLook look = Look();
  if (row_.effectAt == AreaSkillRow::EffectAt::EachHit) {
    look.cast.hits = 1;
    for (const Enemy& enemy : GetNearMonsterList(startPosition_, kMaxMarked))
      if (Distance(startPosition_, enemy.at) <= row_.radius)
        look.cast.victims.push_back(enemy.picturePosition);
  }
  EffectTargetPositionPlaySystem::OnStartPositionEffect(picturePosition_, row_.effect, OwnerId(),
                                                        row_.isMirrored && isSeenRight_, look);
}

Routine AreaSkill::PlayLateSounds() {
  co_await Seconds(kLateSound);
  PlaySound(row_.lateSounds[0]);
  co_await Seconds(kSecondLateSound);
  PlaySound(row_.lateSounds[1]);
}

Vec2 AreaSkill::InFrontOfPicture(Vec2 distance) const {
  return picturePosition_ + Vec2{isSeenRight_ ? distance.x : -distance.x, distance.y};
}

// --- Hits

Vec2 AreaSkill::HitPlace() const {
  if (row_.radius > 0) return row_.isFollowing ? Object().WorldPosition() : startPosition_;
  return startPosition_ + Vec2{Front() * (row_.box.x / 2 - kBoxBehind), kBoxHeight};
}

void AreaSkill::OnHit(int) {
  if (row_.effectAt == AreaSkillRow::EffectAt::EachHit) Show();
  if (row_.radius > 0) {
    SkillHitBoxSystem::OnCircleCaptureThenSendDamage(*playerEnt_, skillKey_, HitPlace(), row_.radius,
                                                     attackType_);
  } else {
    SkillHitBoxSystem::OnBoxCaptureThenSendDamage(*playerEnt_, skillKey_, HitPlace(), row_.box.x, row_.box.y,
                                                  attackType_);
  }
}

// --- The caster

void AreaSkill::Slide(double toX, double seconds) {
  if (playerEnt_->IsCustomMove) return;  // the player steers the caster
  RigidBody& body = *playerEnt_->PlayerRigidbody;
  const Vec2 from = Object().WorldPosition();
  GameTweens().Stop(body);
  GameTweens().Start(body, from.x, toX, seconds, [&body, y = from.y](double x) {
    body.MovePosition({x, y});
  });
}

void AreaSkill::Move() {
  switch (row_.motion) {
    case AreaSkillRow::Motion::Magic:
      return PlayerBehaviorAnimationSystem::OnStartSkillMagicAnim(*playerEnt_);
    case AreaSkillRow::Motion::Strike:
      return PlayerBehaviorAnimationSystem::OnStartSkillAttackAnim(*playerEnt_);
    case AreaSkillRow::Motion::Rush:
      PlayerBehaviorAnimationSystem::OnStartAttackAnim(*playerEnt_, row_.rush.attackIndex);
      return Slide(startPosition_.x + Front() * row_.rush.distance, row_.rush.seconds);
  }
}

void AreaSkill::OnCancel() {
  SkillBehaviorBase::OnCancel();
  sound_.Stop();
}

void AreaSkill::ReleaseEffect(std::string_view effectKey) const {
  WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(OwnerId(), effectKey);
}

void AreaSkill::OnStop() {
  SkillBehaviorBase::OnStop();
  GameTweens().Stop(*playerEnt_->PlayerRigidbody);
  ReleaseEffect(row_.effect);
}

// --- Lightning

void SkillBehaviorCircleAttackLightning::OnHit(int number) {
  AreaSkill::OnHit(number);
  const double distance = kLightningPlace.x + kLightningStep * (number + 1);
  EffectLook one = Look();
  one.cast.hits = 1;
  EffectTargetPositionPlaySystem::OnStartPositionEffect(InFrontOfPicture({distance, kLightningPlace.y}),
                                                        kLightning, OwnerId(), false, one);
}

void SkillBehaviorCircleAttackLightning::OnStop() {
  AreaSkill::OnStop();
  ReleaseEffect(kLightning);
}

// --- The crossed cuts

void SkillBehaviorSlashShot::OnBegin() {
  PlaySound(row_.sound);
}

Routine SkillBehaviorSlashShot::Animate() {
  const double middle = startPosition_.x + Front() * kSlashPlace;
  const auto cut = [&](int attackIndex, double toX, int hits) {
    PlayerBehaviorAnimationSystem::OnStartAttackAnim(*playerEnt_, attackIndex);
    EffectLook look = Look();
    look.cast.hits = hits;
    EffectTargetPositionPlaySystem::OnStartPositionEffect(InFrontOfPicture({kSlashPlace, 0}), row_.effect,
                                                          OwnerId(), false, look);
    Slide(toX, kSlashSeconds);
  };
  cut(0, middle + Front() * kSlashThrough, hits_);
  co_await Seconds(kSlashSeconds);
  cut(1, middle, 0);  // 0 hits, because the effect of the first cut shows them all
  PlayerAvatarDirectionSystem::OnSetToSight(*playerEnt_, !playerEnt_->IsFlip);
  co_await Seconds(kSlashBackSeconds);
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(*playerEnt_);
  ReleaseCaster();
}

}  // namespace Tessera
