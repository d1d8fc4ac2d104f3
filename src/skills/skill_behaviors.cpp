#include "skills/skill_behaviors.h"

#include <algorithm>

#include "battle/effects/effect_table.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_looks.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_manager.h"
#include "engine/physics.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"
#include "skills/skill_damage.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {

// The hits of a cast are spread over this time, unless the skill overrides Strike.
constexpr double kCastSeconds = 1;
constexpr double kBlowSeconds = .4;  // duration of a basic attack
constexpr double kQuietSize = .75;
constexpr double kRaisedSeconds = 1.15;  // how long a caster is painted in front of other fighters

constexpr std::string_view kAttackKey = "DefaultAttack";
constexpr Vec2 kHitBox{2, 1.4}, kHitBoxCentre{.8, .3};  // in front of the unit, relative to its feet

}  // namespace

// --- Active skills

void SkillBehaviorBase::OnInit(PlayerEntity& entity, std::string_view skillKey) {
  playerEnt_ = &entity;
  skillKey_ = skillKey;
}

void SkillBehaviorBase::OnPlay(AttackTypeEnum attackType) {
  if (play_.IsRunning() || animation_.IsRunning())
    return SkillManager::GetInstance().ActionCancelEventSys.OnStartAndClear(*playerEnt_, skillKey_);
  attackType_ = attackType;
  startPosition_ = Object().WorldPosition();
  isFlip_ = playerEnt_->IsFlip;
  const Figure figure = Figure::Of(*playerEnt_->ObjectEnt);
  picturePosition_ = figure.Place();
  isSeenRight_ = figure.IsSeenRight();
  hits_ = SkillAttackReplayCountSystem::GetReplayCount(skillKey_);
  if (!IsQuiet() && !RunData<GetDataRealTime>().IsPowerSaveMode)
    playerEnt_->SortingGroupCom->RaiseFor(kRaisedSeconds);
  // The movement starts first: a hit may end the stage, and that has to stop the movement too.
  RestartRoutine(animation_, Animate(), this);
  RestartRoutine(play_, Strike(), this);
}

Routine SkillBehaviorBase::Strike() {
  SkillManager& skills = SkillManager::GetInstance();
  PlayerAttackHitEventSystem::OnSetReady(*playerEnt_);
  OnBegin();
  for (int i = 0; i < hits_; ++i) {
    OnHit(i);
    co_await Seconds(kCastSeconds / hits_);
  }
  skills.ActionCompleteEventSys.OnStartAndClear(*playerEnt_, skillKey_);
}

void SkillBehaviorBase::Move() {
  PlayerBehaviorAnimationSystem::OnStartSkillAttackAnim(*playerEnt_);
}

Routine SkillBehaviorBase::Animate() {
  Move();
  co_await Seconds(moveSeconds_);
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(*playerEnt_);
  co_await Seconds(restSeconds_);
  ReleaseCaster();
}

void SkillBehaviorBase::ReleaseCaster() {
  SkillManager::GetInstance().AnimationCompleteEventSys.OnStartAndClear(*playerEnt_, skillKey_);
}

void SkillBehaviorBase::OnCancel() {
  play_.Stop();
  animation_.Stop();
}

void SkillBehaviorBase::OnStop() {
  OnCancel();
}

bool SkillBehaviorBase::IsQuiet() const {
  return IsHelper(*playerEnt_);
}

void SkillBehaviorBase::PlaySound(std::string_view soundKey) const {
  SoundManager::GetInstance().BattleEffectPlaySys.OnPlay(soundKey, IsQuiet());
}

EffectLook SkillBehaviorBase::Look() const {
  return {.size = IsQuiet() ? kQuietSize : 1,
          .cast = {.hits = hits_, .interval = kCastSeconds / std::max(hits_, 1), .isQuiet = IsQuiet()}};
}

std::vector<SkillBehaviorBase::Enemy> SkillBehaviorBase::GetNearMonsterList(Vec2 from, size_t most) const {
  std::vector<Enemy> enemies;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
    if (object->TeamNumber != playerEnt_->ObjectEnt->TeamNumber)
      enemies.push_back({object->Object().WorldPosition(), Figure::Of(*object).Place()});
  std::ranges::stable_sort(enemies, {}, [&](const Enemy& enemy) { return Distance(from, enemy.at); });
  enemies.resize(std::min(enemies.size(), most));
  return enemies;
}

int SkillBehaviorBase::OwnerId() const {
  return playerEnt_->ObjectEnt->ObjectInstanceId;
}

// --- The basic attack

void SkillBehaviorDefaultAttack::OnInit(PlayerEntity& entity) {
  playerEnt_ = &entity;
  for (size_t i = 0; i < slashes_.size(); ++i) {
    const std::string key = "Effect_Slash_Type_" + std::to_string(i + 1);
    const EffectInfo* info = EffectSTO::GetInstance().EffectInfoDic.Find(key);
    if (!info) continue;
    SceneObject& slash = ObjectPoolManager::GetInstance().GetEffect(info->Prefab_Name, entity.PlayerBody);
    slash.SetScale(info->Scale);
    slash.SetPosition({info->Position_X, info->Position_Y});
    slash.SetActive(false);
    slashes_[i] = {&slash, info->Delay_Seconds, info->Play_Seconds};
  }
}

void SkillBehaviorDefaultAttack::OnPlay(int attackIndex, AttackTypeEnum attackType) {
  if (play_.IsRunning()) return;
  SkillManager::GetInstance().ActionStopEventSys.OnAddEvent(*playerEnt_, kAttackKey,
                                                            {this, &SkillBehaviorDefaultAttack::OnStop});
  RestartRoutine(play_, Play(attackIndex, attackType), this);
}

Routine SkillBehaviorDefaultAttack::Play(int attackIndex, AttackTypeEnum attackType) {
  PlayerAttackHitEventSystem::OnSetEventOnce(*playerEnt_, [this, attackType] { Hit(attackType); });
  PlayerAttackHitEventSystem::OnSetReady(*playerEnt_);
  PlayerBehaviorAnimationSystem::OnStartAttackAnim(*playerEnt_, attackIndex);
  SoundManager::GetInstance().BattleEffectPlaySys.OnDefaultAttackSoundPlay(attackIndex,
                                                                           IsHelper(*playerEnt_));
  if (!RunData<GetDataRealTime>().IsPowerSaveMode) {
    RestartRoutine(slash_, ShowSlash(size_t(attackIndex)), this);
    PlayerExpressionSystem::OnAttackPlayerExpression(*playerEnt_);
  }
  PlayerAttackRushSystem::OnPlayRush(*playerEnt_);
  co_await Seconds(kBlowSeconds);
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(*playerEnt_);
  PlayerAttackHitEventSystem::OnSetReadyStop(*playerEnt_);
  SkillManager::GetInstance().ActionStopEventSys.OnClear(*playerEnt_, kAttackKey);
}

Routine SkillBehaviorDefaultAttack::ShowSlash(size_t attackIndex) {
  for (const Slash& slash : slashes_)
    if (slash.object) slash.object->SetActive(false);
  const Slash& slash = slashes_[attackIndex];
  if (!slash.object) co_return;
  if (slash.delaySeconds > 0) co_await Seconds(slash.delaySeconds);
  slash.object->SetActive(true);
  co_await Seconds(slash.playSeconds);
  slash.object->SetActive(false);
}

void SkillBehaviorDefaultAttack::Hit(AttackTypeEnum attackType) {
  const double front = playerEnt_->IsFlip ? kHitBoxCentre.x : -kHitBoxCentre.x;
  GamePhysics().OverlapBox(Object().WorldPosition() + Vec2{front, kHitBoxCentre.y}, kHitBox, touched_);
  targets_.clear();
  for (const Collider* collider : touched_)
    SkillTriggerEnterToAddTargetObjectListSystem::OnCheckAddObjectList(*collider, *playerEnt_, targets_);
  SkillSendBulletDamageProcessSystem::OnStartDefaultDamageProcess(*playerEnt_, targets_, attackType, true);
}

void SkillBehaviorDefaultAttack::OnStop() {
  play_.Stop();
  slash_.Stop();
  GameTweens().Stop(*playerEnt_->PlayerRigidbody);
  for (const Slash& slash : slashes_)
    if (slash.object) slash.object->SetActive(false);
  // Cancels the hit if it is still to come.
  PlayerAttackHitEventSystem::OnSetEventOnce(*playerEnt_, {});
  PlayerAttackHitEventSystem::OnSetReadyStop(*playerEnt_);
}

// --- Stunned

void SkillBehaviorStun::OnPlay(double stunSeconds) {
  OnStop();
  RestartRoutine(play_, Play(stunSeconds), this);
}

Routine SkillBehaviorStun::Play(double stunSeconds) {
  effectObject_ = ObjectPoolManager::GetInstance().GetEffect("Effect_Stun", playerEnt->PlayerBody);
  co_await Seconds(stunSeconds);
  OnStop();
}

void SkillBehaviorStun::OnStop() {
  play_.Stop();
  if (effectObject_) ObjectPoolManager::GetInstance().ReleaseEffect(*effectObject_);
  effectObject_ = {};
}

}  // namespace Tessera
