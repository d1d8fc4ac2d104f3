// What is in the world right now: the player's unit, all other units and the effects. Whoever brings
// something into the world puts it on its list and takes it off again.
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

// The effects that are playing, each under its key and the unit whose effect it is.
namespace WorldEffectListSystem {
void OnAdd(std::string_view effectKey, SceneObject& object, int instanceId);
// The effect is over; its object stays with the caller.
void OnReleaseListByObject(const SceneObject& object);
// Takes the effects of a skill that is stopped off the screen at once.
void OnReleasePoolAndListByOwnerAndKey(int ownerId, std::string_view keyName);
}  // namespace WorldEffectListSystem

class WorldManager : public Singleton<WorldManager> {
 public:
  PlayerEntity* PlayerEnt = nullptr;         // the player's own character, from its first appearance on
  std::vector<ObjectEntity*> ObjectEntList;  // everyone who can be fought, in the order of arrival
  std::vector<PlayerEntity*> PartnerPlayerEntList;
  std::vector<PetFairyEntity*> PetFairyEntList;
  OrderedMap<int, PetEntity*> PetEntDic;  // by the instance id of their objects
  std::vector<NpcEntity*> NpcEntList;

  std::vector<EffectEntity> EffectList;
};

}  // namespace Tessera
