#include "companions/fairies/fairy_world.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/units/player_entity.h"
#include "companions/fairies/fairies.h"
#include "core/managers/get_data_real_time.h"
#include "engine/object_pool.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

namespace {

constexpr double kSpeed = 4, kArrival = 1.5, kScatter = .5, kPause = .5;  // units and seconds
constexpr double kBetweenDust = .16, kBetweenTwinkles = 1.7;              // seconds
constexpr double kLooksAway = 15;                                         // percent of her rests
// Where each of them is seen beside the place she holds, so that none hides another or the hero.
constexpr Vec2 kSeats[] = {{-2, 1.3}, {2, 1.6}, {0, 3.6}};

std::vector<PetFairyEntity*>& Fairies() {
  return WorldManager::GetInstance().PetFairyEntList;
}

// The first seat that nobody has.
Vec2 FreeSeat() {
  for (const Vec2 seat : kSeats)
    if (std::ranges::none_of(Fairies(), [seat](const PetFairyEntity* fairy) {
          return fairy->Object().Get<SortingGroup>()->Aside == seat;
        }))
      return seat;
  return {};
}

}  // namespace

void PetFairyManager::OnInit() {
  GamePools().AddTemplate("PetFairy", PetFairyEntity::Equip);
}

// --- A fairy

void PetFairyEntity::Equip(SceneObject& object) {
  PetFairyEntity& fairy = object.Add<PetFairyEntity>();
  object.Add<SortingGroup>();
  fairy.PetRigidbody = &object.Add<RigidBody>();
  SceneObject& body = SceneObject::Create("Set_Body", &object);
  fairy.PetBodyTransform = &body;
  fairy.PetAnimatorCom = &body.Add<Animator>("companion");
  body.Add<SpriteRenderer>();
  object.Add<PetFairyBehaviorComponent>();
}

void PetFairyEntity::OnInit(std::string_view fairyKey, int fairyId, PlayerEntity& owner) {
  PetFairyKey = fairyKey;
  PetFairyId = fairyId;
  OwnerPlayerEnt = owner;
}

void PetFairyEntity::OnRelease() {
  Object().Get<PetFairyBehaviorComponent>()->OnStopAct();
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

// --- What she does

void PetFairyBehaviorComponent::OnStartAct() {
  isActStart_ = true;
  petStatusType_ = AvatarStatusEnum::Find;
  trigger_ = {};
}

void PetFairyBehaviorComponent::OnStopAct() {
  isActStart_ = false;
  waitAndFindHandle_.Stop();
}

void PetFairyBehaviorComponent::OnPhysicsStep(double seconds) {
  if (!isActStart_ || !GetDataRealTime::IsBattleStart) return;
  Sparkle(seconds);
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

void PetFairyBehaviorComponent::OnTargetFind() {
  const PlayerEntity* owner = Object().Get<PetFairyEntity>()->OwnerPlayerEnt.Get();
  if (!owner) return;
  const double x = Chance().Between(-kScatter, kScatter);
  targetPosition_ = owner->Object().WorldPosition() + Vec2{x, Chance().Between(-kScatter, kScatter)};
}

bool PetFairyBehaviorComponent::IsArrive() const {
  return (targetPosition_ - Object().WorldPosition()).Length() < kArrival;
}

void PetFairyBehaviorComponent::OnMoveFromTargetPosition(double seconds) {
  const Vec2 way = targetPosition_ - Object().WorldPosition();
  const double length = way.Length();
  const Vec2 step = length > 1e-5 ? way * (kSpeed * seconds / length) : Vec2{};
  Face(step.x);
  Object().Get<PetFairyEntity>()->PetRigidbody->MovePosition(Object().WorldPosition() + step);
}

void PetFairyBehaviorComponent::Face(double direction) {
  Object().Get<PetFairyEntity>()->PetBodyTransform->SetScale(Vec2{direction > 0 ? 1. : -1., 1.});
}

// A clip that plays goes on, however often she looks for a place and stays.
void PetFairyBehaviorComponent::Animate(std::string_view trigger) {
  if (trigger_ == trigger) return;
  trigger_ = trigger;
  Object().Get<PetFairyEntity>()->PetAnimatorCom->SetTrigger(trigger);
}

Routine PetFairyBehaviorComponent::WaitAndFind() {
  petStatusType_ = AvatarStatusEnum::Idle;
  Animate("OnIdle");
  if (Chance().Percent(kLooksAway)) Face(-Object().Get<PetFairyEntity>()->PetBodyTransform->Scale().x);
  co_await Seconds(kPause);
  petStatusType_ = AvatarStatusEnum::Find;
}

void PetFairyBehaviorComponent::Sparkle(double seconds) {
  if ((nextSparkle_ -= seconds) > 0) return;
  const bool isFlying = petStatusType_ == AvatarStatusEnum::Move;
  nextSparkle_ = isFlying ? kBetweenDust : kBetweenTwinkles;
  EffectTargetPositionPlaySystem::OnStartPositionEffect(
      Object().WorldPosition() + Object().Get<SortingGroup>()->Aside,
      isFlying ? "Fairy_Dust" : "Fairy_Twinkle", 0, false);
}

// --- Coming and going

void PetFairySpawnSystem::OnFirstPetSettingStart() {
  for (const ItemInventoryData* fairy : PetFairyDataInfoSystem::GetFairyList())
    if (fairy->IsEquip) OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, fairy->ItemId);
}

void PetFairySpawnSystem::OnPetCreateAndStart(PlayerEntity& owner, int fairyId) {
  const ItemInventoryData* held = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  const PetFairyInfo* info = held ? PetFairyDataInfoSystem::GetFairyInfo(held->ItemKey) : nullptr;
  if (!info || std::ranges::any_of(Fairies(), [&](const PetFairyEntity* other) {
        return other->PetFairyKey == held->ItemKey && other->OwnerPlayerEnt.Get() == &owner;
      }))
    return;
  PetFairyEntity& fairy = *ObjectPoolManager::GetInstance().GetPrefab("PetFairy").Get<PetFairyEntity>();
  fairy.OnInit(held->ItemKey, fairyId, owner);
  ShowMonster(*fairy.PetBodyTransform, info->Idle_Animation_Address);
  SortingGroup& place = *fairy.Object().Get<SortingGroup>();
  place.Aside = FreeSeat();
  place.Order = FightLook::kHeroOrder;  // no crowd hides her
  fairy.Object().SetScale(info->Pet_Size);
  fairy.Object().SetWorldPosition({});
  Fairies().push_back(&fairy);
  fairy.Object().Get<PetFairyBehaviorComponent>()->OnStartAct();
}

void PetFairySpawnSystem::OnPetRelease(const PlayerEntity& owner, int fairyId) {
  const auto fairy = std::ranges::find_if(Fairies(), [&](const PetFairyEntity* each) {
    return each->PetFairyId == fairyId && each->OwnerPlayerEnt.Get() == &owner;
  });
  if (fairy == Fairies().end()) return;
  (*fairy)->OnRelease();
  Fairies().erase(fairy);
}

}  // namespace Tessera
