#include "companions/pets/pet_world.h"

#include "battle/effects/object_pool_manager.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/pets/pets.h"
#include "engine/object_pool.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {

// Preferred position of the pet in each slot, relative to the hero.
constexpr Vec2 kOffsets[] = {{-1.8, -.4}, {-2.8, -.9}, {-3.6, -.1}};

OrderedMap<int, PetEntity*>& Pets() {
  return WorldManager::GetInstance().PetEntDic;
}

PetEntity* Find(const PlayerEntity& owner, std::string_view petKey) {
  for (const auto& [id, pet] : Pets())
    if (pet->PetKey == petKey && pet->OwnerPlayerEnt.Get() == &owner) return pet;
  return nullptr;
}

Vec2 OffsetOf(std::string_view petKey) {
  const Vec2* offset = kOffsets;
  for (const auto& [slotNo, key] : PetDataInfoSystem::GetEquipPetArray()) {
    if (key == petKey) return *offset;
    ++offset;
  }
  return kOffsets[0];
}

void Dress(PetEntity& pet) {
  pet.SetPictures(PetDataInfoSystem::GetPetPicture(pet.PetKey),
                  PetDataInfoSystem::GetPetMovePicture(pet.PetKey));
}

}  // namespace

void PetManager::OnInit() {
  GamePools().AddTemplate("Pet", PetEntity::Equip);
}

void PetEntity::Equip(SceneObject& object) {
  object.Add<PetEntity>().Build();
  object.Add<PetAnimationComponent>();
}

// Adds the pets in the slots to the world, and marks only these as equipped. Empties slots whose pet the
// player no longer has.
void PetSpawnSystem::OnFirstPetSettingStart() {
  if (PetDataInfoSystem::GetEquipPetArray().size() != std::size(kOffsets))
    PetEquipClearSystem::OnSlotAllClear();
  PetEquipClearSystem::OnEquipAllClear();
  for (auto& [slotNo, petKey] : PetDataInfoSystem::GetEquipPetArray()) {
    if (!PetCheckSystem::IsHave(petKey)) petKey.clear();
    if (petKey.empty()) continue;
    PetEquipSystem::OnEquipToInventory(petKey);
    OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, petKey);
  }
}

void PetSpawnSystem::OnPetCreateAndStart(PlayerEntity& owner, std::string_view petKey) {
  const PetInfo* info = PetDataInfoSystem::GetPetInfo(petKey);
  if (!info || Find(owner, petKey)) return;
  PetEntity& pet = *ObjectPoolManager::GetInstance().GetPrefab("Pet").Get<PetEntity>();
  pet.PetKey = petKey;
  Dress(pet);
  pet.Come(owner, info->Pet_Size, OffsetOf(petKey));
  Pets()[pet.Object().InstanceId()] = &pet;
}

void PetSpawnSystem::OnSetPetClass(const PlayerEntity& owner, std::string_view petKey) {
  PetEntity* pet = Find(owner, petKey);
  if (!pet) return;
  Dress(*pet);
  pet->Object().Get<PetAnimationComponent>()->OnStartAct();
}

void PetSpawnSystem::OnPetRelease(const PlayerEntity& owner, std::string_view petKey) {
  PetEntity* pet = Find(owner, petKey);
  if (!pet) return;
  Pets().Remove(pet->Object().InstanceId());
  pet->OnRelease();
}

}  // namespace Tessera
