#include "battle/units/player_entity.h"

#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/picture_placement.h"
#include "battle/units/player_manager.h"
#include "battle/units/speech_bubble.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/world_view.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_casting.h"
#include "skills/skill_manager.h"

namespace Tessera {

namespace {
// Collider of a unit of size 1, in world units. It covers only the ground under the feet. If it is wider,
// characters that attack the unit stop farther away.
constexpr Vec2 kBodyHalf{kFigureSize, .25}, kBodyOffset{0, .2};
constexpr double kNameHeight = 4.5, kSpeechHeight = 5.1;
}  // namespace

void PlayerEntity::Equip(SceneObject& object) {
  object.AddTag("ObjectEntity");
  PlayerEntity& unit = object.Add<PlayerEntity>();
  unit.SortingGroupCom = &object.Add<SortingGroup>();
  unit.PlayerRigidbody = &object.Add<RigidBody>();
  unit.Collider = &object.Add<Tessera::Collider>(Collider::Shape::Box, kBodyHalf, kBodyOffset);
  unit.ObjectEnt = &object.Add<ObjectEntity>();
  object.Add<PicturePlacement>();

  unit.PlayerBody = &SceneObject::Create("PlayerBody", &object);
  unit.OnInitAvatar();
  unit.PlayerAnimationEventCom = &unit.PlayerBody->Add<PlayerAnimationEventComponent>();
  SceneObject& name = SceneObject::Create("Nickname", &object);
  name.SetPosition({0, kNameHeight});
  unit.PlayerNicknameCom = &PlayerNicknameComponent::Equip(name);
  SceneObject& speech = SceneObject::Create("Dialogue", &object);
  speech.SetPosition({0, kSpeechHeight});
  unit.DialogueCom = &DialogueUIComponent::Equip(speech);

  unit.PlayerBehaviorCom = &object.Add<PlayerBehaviorComponent>();
  unit.PlayerSkillCom = &object.Add<PlayerSkillComponent>();
  unit.PlayerSkillCom->OnInitSkillBehavior(unit);
}

void PlayerEntity::OnInitAvatar() {
  if (!PlayerBody) PlayerBody = &Object();
  const auto find = [this]<class T>(T*& part) {
    if (!part) part = PlayerBody->Get<T>();
    if (!part) part = &PlayerBody->Add<T>();
  };
  find(RigAnimator);
  RigRenderer* rig = nullptr;
  find(rig);
  find(PlayerCustomSkinCom);
}

void PlayerEntity::OnInit() {
  AvatarStatusType = AvatarStatusEnum::Idle;
  RigAnimationType = RigAnimationEnum::Idle;
  AvatarDieAnimationFramePlayEnd = IsOwner = IsPartner = IsCustomMove = IsAttackAnimationPlay = IsDashPlay =
      false;
  RemainAttackDelay = RemainWaitingDelay = RemainStun = 0;
  PlayerPrivateData = {};
  BattleDataUse = {};
  HpFactor = 1;
  PlayerTargetingCom = {};
  AttackHitAction = {};
  IsFlip = false;
  PlayerBody->SetScale(1);
  PlayerBody->SetPosition({});
  SortingGroupCom->PictureOffset = {};
  Collider->SetTrigger(false);
  ObjectEnt->OnSetPlayer(this);
  PlayerAnimationEventCom->OnInit(*this);
  PlayerSkillCom->OnInit(*this);
}

void PlayerEntity::SetOtherPlayerWallColliderTriggerSet() {
  Collider->SetTrigger(true);
}

void PlayerEntity::OnRelease() {
  PlayerBehaviorCom->OnStopBehavior();
  SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear(*this);
  SkillDashSystem::OnStopDash(*this);
  WorldObjectListSystem::SetDeleteList(*ObjectEnt);
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

}  // namespace Tessera
