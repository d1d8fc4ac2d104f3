#include "companions/follower.h"

#include "battle/effects/object_pool_manager.h"
#include "battle/show/picture_placement.h"
#include "battle/units/player_entity.h"
#include "core/managers/get_data_real_time.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

constexpr double kScatter = .5;  // units; maximum distance of the next point from the owner on each axis

}  // namespace

void FollowerEntity::Build() {
  Object().Add<SortingGroup>();
  Object().Add<PicturePlacement>();
  PetRigidbody = &Object().Add<RigidBody>();
  PetBodyTransform = &SceneObject::Create("Set_Body", &Object());
  PetAnimatorCom = &PetBodyTransform->Add<Animator>("companion");
  PetBodyTransform->Add<SpriteRenderer>();
  moving_ = &SceneObject::Create("Set_Body_Moving", PetBodyTransform);
  moving_->Add<SpriteRenderer>();
}

void FollowerEntity::SetPictures(std::string_view picture, std::string_view movePicture) {
  ShowMonster(*moving_, movePicture);
  // Last, because each call sets the motion style of the animator that both pictures share. It must be the
  // style of `picture`.
  ShowMonster(*PetBodyTransform, picture);
  moving_->SetActive(!movePicture.empty() && movePicture != picture);
  ShowMoving(false);
}

// Shows one of the two pictures. The other becomes transparent instead of inactive, so that it stays loaded.
void FollowerEntity::ShowMoving(bool isMoving) {
  const bool isOther = isMoving && moving_->IsActiveSelf();
  PetBodyTransform->Get<SpriteRenderer>()->Tint.alpha = isOther ? 0 : 1;
  moving_->Get<SpriteRenderer>()->Tint.alpha = isOther ? 1 : 0;
}

void FollowerEntity::Come(PlayerEntity& owner, double size, Vec2 offset) {
  OwnerPlayerEnt = owner;
  Object().Get<PicturePlacement>()->PreferredOffset = offset;
  Object().SetScale(size);
  Object().SetWorldPosition({});
  Object().Get<FollowerBehavior>()->OnStartAct();
}

void FollowerEntity::OnRelease() {
  Object().Get<FollowerBehavior>()->OnStopAct();
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

void FollowerBehavior::OnStartAct() {
  isActStart_ = true;
  petStatusType_ = AvatarStatusEnum::Find;
  trigger_ = {};
}

void FollowerBehavior::OnStopAct() {
  isActStart_ = false;
  waitAndFindHandle_.Stop();
  changePictureHandle_.Stop();
}

bool FollowerBehavior::IsActing() const {
  return isActStart_ && RunData<GetDataRealTime>().IsBattleStart;
}

void FollowerBehavior::OnPhysicsStep(double seconds) {
  if (!IsActing()) return;
  if (petStatusType_ == AvatarStatusEnum::Find) {
    OnTargetFind();
  } else if (petStatusType_ == AvatarStatusEnum::Move) {
    OnMoveFromTargetPosition(seconds);
  } else {
    return;
  }
  if (IsArrive()) return RestartRoutine(waitAndFindHandle_, WaitAndFind(), this);
  petStatusType_ = AvatarStatusEnum::Move;
  Animate("OnMove");
}

void FollowerBehavior::OnTargetFind() {
  const PlayerEntity* owner = Object().Get<FollowerEntity>()->OwnerPlayerEnt.Get();
  if (!owner) return;
  const double x = Chance().Between(-kScatter, kScatter);
  targetPosition_ = owner->Object().WorldPosition() + Vec2{x, Chance().Between(-kScatter, kScatter)};
}

bool FollowerBehavior::IsArrive() const {
  return (targetPosition_ - Object().WorldPosition()).Length() < manner_.arrival;
}

void FollowerBehavior::OnMoveFromTargetPosition(double seconds) {
  const Vec2 way = targetPosition_ - Object().WorldPosition();
  const double length = way.Length();
  const Vec2 step = length > 1e-5 ? way * (manner_.speed * seconds / length) : Vec2{};
  Face(step.x);
  Object().Get<FollowerEntity>()->PetRigidbody->MovePosition(Object().WorldPosition() + step);
}

void FollowerBehavior::Face(double direction) {
  SceneObject& body = *Object().Get<FollowerEntity>()->PetBodyTransform;
  const Vec2 side{direction > 0 ? 1. : -1., 1.};
  if (body.Scale() == side) return;
  body.SetScale(side);
  Object().Get<PicturePlacement>()->OnBodyTurned();
}

// Does nothing if `trigger` is already active. While the follower moves, this function runs in every
// physics step. Restarting ChangePicture() each time would keep the picture from changing.
void FollowerBehavior::Animate(std::string_view trigger) {
  if (trigger_ == trigger) return;
  trigger_ = trigger;
  Object().Get<FollowerEntity>()->PetAnimatorCom->SetTrigger(trigger);
  RestartRoutine(changePictureHandle_, ChangePicture(), this);
}

// Changes the picture with a delay, so that it doesn't flicker on short walks.
Routine FollowerBehavior::ChangePicture() {
  constexpr double kStep = .3;  // seconds
  co_await Seconds(kStep);
  Object().Get<FollowerEntity>()->ShowMoving(petStatusType_ == AvatarStatusEnum::Move);
}

Routine FollowerBehavior::WaitAndFind() {
  petStatusType_ = AvatarStatusEnum::Idle;
  Animate("OnIdle");
  if (Chance().Percent(manner_.looksAway)) Face(-Object().Get<FollowerEntity>()->PetBodyTransform->Scale().x);
  co_await Seconds(manner_.pause);
  petStatusType_ = AvatarStatusEnum::Find;
}

}  // namespace Tessera
