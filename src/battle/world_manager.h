// Lists of the units in the world and of playing effects. Code that adds or removes a unit also has to update
// the unit's list.
#pragma once

#include <string_view>
#include <vector>

#include "battle/effects/object_entity.h"
#include "core/managers/singleton.h"
#include "engine/ordered_map.h"

namespace Tessera {

class NpcEntity;
class PetEntity;
class PetFairyEntity;
class PlayerEntity;

namespace WorldObjectListSystem {
void SetAddList(ObjectEntity& objectEnt);
void SetDeleteList(const ObjectEntity& objectEnt);
bool IsHaveList(const ObjectEntity& objectEnt);
}  // namespace WorldObjectListSystem

// Effects that OnStartPositionEffect() and OnPlayEffect() are playing, each with its key and its owner.
namespace WorldEffectListSystem {
void OnAdd(std::string_view effectKey, SceneObject& object, int instanceId);
// Call this when an effect has ended. Only removes it from the list: the caller has to release its object.
void OnReleaseListByObject(const SceneObject& object);
// Immediately removes the owner's effects with this key, for example when a cast is stopped.
void OnReleasePoolAndListByOwnerAndKey(int ownerId, std::string_view keyName);
}  // namespace WorldEffectListSystem

class WorldManager : public Singleton<WorldManager> {
 public:
  PlayerEntity* PlayerEnt = nullptr;         // the hero; nullptr until he is created
  std::vector<ObjectEntity*> ObjectEntList;  // fighters except partners, in the order they were added
  std::vector<PlayerEntity*> PartnerPlayerEntList;
  std::vector<PetFairyEntity*> PetFairyEntList;
  OrderedMap<int, PetEntity*> PetEntDic;  // key: instance id of the pet's object
  std::vector<NpcEntity*> NpcEntList;

  std::vector<EffectEntity> EffectList;
};

}  // namespace Tessera
