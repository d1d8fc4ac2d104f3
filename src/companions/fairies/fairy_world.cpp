#include "companions/fairies/fairy_world.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/picture_placement.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairies.h"
#include "engine/object_pool.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

constexpr double kBetweenDust = .16, kBetweenTwinkles = 1.7;  // seconds
constexpr Vec2 kOffsets[] = {{-1.7, 1.5}, {-2.7, .8}, {-2.6, 2.2}};

std::vector<PetFairyEntity*>& Fairies() {
  return WorldManager::GetInstance().PetFairyEntList;
}

// Returns the first of the three positions beside the hero that no fairy uses.
Vec2 FreeOffset() {
  for (const Vec2 offset : kOffsets)
    if (std::ranges::none_of(Fairies(), [offset](const PetFairyEntity* fairy) {
          return fairy->Object().Get<PicturePlacement>()->PreferredOffset == offset;
        }))
      return offset;
  return {};
}

}  // namespace

void PetFairyManager::OnInit() {
  GamePools().AddTemplate("PetFairy", PetFairyEntity::Equip);
}

void PetFairyEntity::Equip(SceneObject& object) {
  object.Add<PetFairyEntity>().Build();
  object.Add<PetFairyBehaviorComponent>();
}

void PetFairyEntity::OnInit(std::string_view fairyKey, int fairyId, PlayerEntity& owner) {
  PetFairyKey = fairyKey;
  PetFairyId = fairyId;
  const PetFairyInfo& info = *PetFairyDataInfoSystem::GetFairyInfo(fairyKey);
  SetPictures(info.Idle_Animation_Address, info.Move_Animation_Address);
  Come(owner, info.Pet_Size, FreeOffset());
}

void PetFairyBehaviorComponent::OnPhysicsStep(double seconds) {
  FollowerBehavior::OnPhysicsStep(seconds);
  if (!IsActing() || (nextSparkle_ -= seconds) > 0) return;
  const bool isFlying = petStatusType_ == AvatarStatusEnum::Move;
  nextSparkle_ = isFlying ? kBetweenDust : kBetweenTwinkles;
  EffectTargetPositionPlaySystem::OnStartPositionEffect(
      Object().WorldPosition() + Object().Get<SortingGroup>()->PictureOffset,
      isFlying ? "Fairy_Dust" : "Fairy_Twinkle", 0, false);
}

void PetFairySpawnSystem::OnFirstPetSettingStart() {
  for (const ItemInventoryData* fairy : PetFairyDataInfoSystem::GetFairyList())
    if (fairy->IsEquip) OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, fairy->ItemId);
}

void PetFairySpawnSystem::OnPetCreateAndStart(PlayerEntity& owner, int fairyId) {
  const ItemInventoryData* held = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  if (!held || !PetFairyDataInfoSystem::GetFairyInfo(held->ItemKey) ||
      std::ranges::any_of(Fairies(), [&](const PetFairyEntity* other) {
        return other->PetFairyKey == held->ItemKey && other->OwnerPlayerEnt.Get() == &owner;
      }))
    return;
  PetFairyEntity& fairy = *ObjectPoolManager::GetInstance().GetPrefab("PetFairy").Get<PetFairyEntity>();
  fairy.OnInit(held->ItemKey, fairyId, owner);
  Fairies().push_back(&fairy);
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
