#include "battle/units/unit_animation.h"

#include "battle/effects/object_entity.h"
#include "battle/show/picture_placement.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/speech_bubble.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/physics.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace PlayerBehaviorAnimationSystem {
static void SetPlayerStatus(PlayerEntity& entity, AvatarStatusEnum status);
static void SetAnimation(PlayerEntity& entity, RigAnimationEnum animation, std::string_view trigger);
}  // namespace PlayerBehaviorAnimationSystem

namespace {

constexpr double kWaitSeconds = 1;
constexpr double kFallCheckSeconds = .5;
constexpr double kRushWay = .25, kRushSeconds = .2;

// Restarts the fall if it hasn't ended in time, for example because something has interrupted it.
Routine CheckFall(PlayerEntity* entity) {
  co_await Seconds(kFallCheckSeconds);
  if (PlayerDieSystem::IsDie(*entity) && !entity->AvatarDieAnimationFramePlayEnd)
    entity->RigAnimator->SetTrigger("OnDie");
}

template <class Callback>
void ForAllLivingUnits(Callback&& callback) {
  // By index, because `callback` may change the list.
  const std::vector<ObjectEntity*>& objects = WorldManager::GetInstance().ObjectEntList;
  for (size_t i = 0; i < objects.size(); ++i)
    if (PlayerEntity* player = objects[i]->PlayerEnt.Get(); player && !PlayerDieSystem::IsDie(*player))
      callback(*player);
}

template <class Callback>
void ForAllLivingPartners(Callback&& callback) {
  const std::vector<PlayerEntity*>& partners = WorldManager::GetInstance().PartnerPlayerEntList;
  for (size_t i = 0; i < partners.size(); ++i)
    if (!PlayerDieSystem::IsDie(*partners[i])) callback(*partners[i]);
}

}  // namespace

// --- States

void PlayerBehaviorAnimationSystem::SetPlayerStatus(PlayerEntity& entity, AvatarStatusEnum status) {
  entity.AvatarStatusType = entity.IsCustomMove ? AvatarStatusEnum::CustomMove : status;
}

void PlayerBehaviorAnimationSystem::SetAnimation(PlayerEntity& entity, RigAnimationEnum animation,
                                                 std::string_view trigger) {
  entity.RigAnimationType = animation;
  entity.RigAnimator->SetTrigger(trigger);
}

void PlayerBehaviorAnimationSystem::OnIdle(PlayerEntity& entity) {
  if (PlayerDieSystem::IsDie(entity)) return;
  SetPlayerStatus(entity, AvatarStatusEnum::Idle);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnIdleForce(PlayerEntity& entity) {
  entity.AvatarDieAnimationFramePlayEnd = false;
  entity.AvatarStatusType = AvatarStatusEnum::Idle;
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(PlayerEntity& entity) {
  if (!PlayerDieSystem::IsDie(entity)) SetAnimation(entity, RigAnimationEnum::Idle, "OnIdle");
}

void PlayerBehaviorAnimationSystem::OnMoveOnlyAnimation(PlayerEntity& entity) {
  if (!PlayerDieSystem::IsDie(entity)) SetAnimation(entity, RigAnimationEnum::Run, "OnMove");
}

void PlayerBehaviorAnimationSystem::OnMove(PlayerEntity& entity) {
  if (!RunData<GetDataRealTime>().IsBattleStart || PlayerDieSystem::IsDie(entity)) return;
  SetPlayerStatus(entity, AvatarStatusEnum::Move);
  OnMoveOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnFindObject(PlayerEntity& entity) {
  if (!RunData<GetDataRealTime>().IsBattleStart || PlayerDieSystem::IsDie(entity)) return;
  SetPlayerStatus(entity, AvatarStatusEnum::FindObject);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnSkillPlay(PlayerEntity& entity) {
  if (!RunData<GetDataRealTime>().IsBattleStart || PlayerDieSystem::IsDie(entity)) return;
  SetPlayerStatus(entity, AvatarStatusEnum::SkillPlay);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnFind(PlayerEntity& entity) {
  if (PlayerDieSystem::IsDie(entity)) return;
  SetPlayerStatus(entity, AvatarStatusEnum::Find);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnAttack(PlayerEntity& entity) {
  if (!PlayerDieSystem::IsDie(entity)) SetPlayerStatus(entity, AvatarStatusEnum::Attack);
}

void PlayerBehaviorAnimationSystem::OnWait(PlayerEntity& entity) {
  if (PlayerDieSystem::IsDie(entity)) return;
  entity.RemainWaitingDelay = kWaitSeconds;
  SetPlayerStatus(entity, AvatarStatusEnum::Waiting);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnAttackDelay(PlayerEntity& entity, double delay) {
  if (PlayerDieSystem::IsDie(entity)) return;
  entity.RemainAttackDelay = delay;
  SetPlayerStatus(entity, AvatarStatusEnum::AttackDelay);
  OnIdleOnlyAnimation(entity);
}

void PlayerBehaviorAnimationSystem::OnDie(PlayerEntity& entity) {
  entity.IsCustomMove = false;  // otherwise SetPlayerStatus would keep the state CustomMove
  SetPlayerStatus(entity, AvatarStatusEnum::Die);
  SetAnimation(entity, RigAnimationEnum::Die, "OnDie");
  StartRoutine(CheckFall(&entity), entity);
}

// --- Attacks

void PlayerBehaviorAnimationSystem::OnStartAttackAnim(PlayerEntity& entity, int attackIndex) {
  if (PlayerDieSystem::IsDie(entity)) return;
  entity.RigAnimator->Speed = entity.BattleDataUse.AttackSpeed;
  SetAnimation(entity, RigAnimationEnum::Attack,
               attackIndex == 1   ? "OnAttackNormal2"
               : attackIndex == 2 ? "OnAttackNormal3"
                                  : "OnAttackNormal");
}

void PlayerBehaviorAnimationSystem::OnStartSkillAttackAnim(PlayerEntity& entity) {
  if (!PlayerDieSystem::IsDie(entity)) SetAnimation(entity, RigAnimationEnum::Skill, "OnAttackMagic");
}

void PlayerBehaviorAnimationSystem::OnStartSkillMagicAnim(PlayerEntity& entity) {
  if (!PlayerDieSystem::IsDie(entity)) SetAnimation(entity, RigAnimationEnum::Skill, "OnSkillMagic");
}

// --- Hidden and paused

void PlayerBehaviorAnimationSystem::OnShadowStart(PlayerEntity& entity) {
  entity.RigAnimator->Rebind();
  entity.DialogueCom->OnCloseUI();  // otherwise the unit could reappear with its old text
  entity.SetActive(false);
}

void PlayerBehaviorAnimationSystem::OnShadowStop(PlayerEntity& entity) {
  entity.SetActive(true);
}

void PlayerBehaviorAnimationSystem::OnPauseStop(PlayerEntity& entity) {
  entity.PlayerBehaviorCom->OnStopBehavior();
  OnIdleForce(entity);
  GameTweens().Stop(*entity.PlayerRigidbody);
}

void PlayerBehaviorAnimationSystem::OnAllPauseStop() {
  ForAllLivingUnits([](PlayerEntity& entity) { OnPauseStop(entity); });
}

void PlayerBehaviorAnimationSystem::OnAllFindObjectStart() {
  const auto start = [](PlayerEntity& entity) {
    entity.PlayerBehaviorCom->OnStartBehavior();
    OnFindObject(entity);
  };
  ForAllLivingUnits(start);
  ForAllLivingPartners(start);
}

void PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce() {
  const auto rest = [](PlayerEntity& entity) { OnIdleForce(entity); };
  ForAllLivingUnits(rest);
  ForAllLivingPartners(rest);
}

// --- Left and right

void PlayerAvatarDirectionSystem::OnSetDirection(PlayerEntity& entity, Vec2 direction) {
  OnSetToSight(entity, direction.x > 0);
}

void PlayerAvatarDirectionSystem::OnSetToSight(PlayerEntity& entity, bool isFlip) {
  if (entity.IsFlip == isFlip) return;
  entity.IsFlip = isFlip;
  entity.PlayerBody->SetScale({isFlip ? -1. : 1., 1});
  if (PicturePlacement* placement = entity.Object().Get<PicturePlacement>()) placement->OnBodyTurned();
}

void PlayerAvatarDirectionSystem::OnSetDirectionByTargetObject(PlayerEntity& entity) {
  if (const ObjectEntity* target = entity.PlayerTargetingCom.TargetObjectEnt.Get())
    OnSetToSight(entity, entity.Object().WorldPosition().x < target->Object().WorldPosition().x);
}

// --- The moment of the hit

void PlayerAttackHitEventSystem::OnSetEventOnce(PlayerEntity& entity, Action action) {
  entity.AttackHitAction = std::move(action);
}

void PlayerAttackHitEventSystem::OnStartEventOnce(PlayerEntity& entity) {
  const Action action = std::exchange(entity.AttackHitAction, {});
  action();
  entity.AttackHitAction = {};
}

void PlayerAttackHitEventSystem::OnSetReady(PlayerEntity& entity) {
  entity.IsAttackAnimationPlay = true;
}

void PlayerAttackHitEventSystem::OnSetReadyStop(PlayerEntity& entity) {
  entity.IsAttackAnimationPlay = false;
}

void PlayerAnimationEventComponent::OnInit(PlayerEntity& entity) {
  playerEnt_ = &entity;
  entity.RigAnimator->OnClipEvent.Clear();
  entity.RigAnimator->OnClipEvent.Add({this, &PlayerAnimationEventComponent::OnClipEvent});
}

void PlayerAnimationEventComponent::OnClipEvent(const std::string& name) {
  if (name == "OnAttackEvent") OnAttackEvent();
  if (name == "OnDieEndEvent") OnDieEndEvent();
}

void PlayerAnimationEventComponent::OnAttackEvent() {
  if (playerEnt_->AvatarStatusType != AvatarStatusEnum::CustomMove && !PlayerDieSystem::IsDie(*playerEnt_))
    PlayerAttackHitEventSystem::OnStartEventOnce(*playerEnt_);
}

void PlayerAnimationEventComponent::OnDieEndEvent() {
  playerEnt_->AvatarDieAnimationFramePlayEnd = true;
}

// --- Steps with an attack, and the joystick

void PlayerAttackRushSystem::OnPlayRush(PlayerEntity& entity) {
  if (!StageKind::Played().hasRush) return;
  const Vec2 start = entity.Object().WorldPosition();
  RigidBody& body = *entity.PlayerRigidbody;
  GameTweens().Start(body, start.x, start.x + (entity.IsFlip ? kRushWay : -kRushWay), kRushSeconds,
                     [&body, y = start.y](double x) {
                       body.MovePosition({x, y});
                     });
}

void PlayerCustomMoveSystem::OnCustomMove() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  if (!owner || PlayerDieSystem::IsDie(*owner)) return;
  owner->AvatarStatusType = AvatarStatusEnum::CustomMove;
  // Otherwise the hero would jump back to the path of his last attack when the joystick is released.
  GameTweens().Stop(*owner->PlayerRigidbody);
  // Turns the body to the side that the picture faces: beside a boss, these may differ. Otherwise a touch
  // alone would turn the picture.
  PlayerAvatarDirectionSystem::OnSetToSight(*owner, owner->IsFlip != owner->SortingGroupCom->IsTurned);
  PlayerBehaviorAnimationSystem::OnMoveOnlyAnimation(*owner);
  SetCustomMoveStart();
}

void PlayerCustomMoveSystem::SetCustomMoveStart() {
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt) owner->IsCustomMove = true;
}

void PlayerCustomMoveSystem::SetCustomMoveEnd() {
  PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  if (!owner) return;
  owner->IsCustomMove = false;
  if (owner->AvatarStatusType != AvatarStatusEnum::CustomMove) return;
  // Otherwise the hero would keep walking on the spot: until the fight begins, OnFindObject() does nothing.
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(*owner);
  PlayerBehaviorAnimationSystem::OnFindObject(*owner);
}

}  // namespace Tessera
