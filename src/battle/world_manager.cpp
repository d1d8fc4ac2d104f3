#include "battle/world_manager.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "engine/scene_object.h"

namespace Tessera {

void WorldObjectListSystem::SetAddList(ObjectEntity& objectEnt) {
  WorldManager::GetInstance().ObjectEntList.push_back(&objectEnt);
}

void WorldObjectListSystem::SetDeleteList(const ObjectEntity& objectEnt) {
  std::vector<ObjectEntity*>& list = WorldManager::GetInstance().ObjectEntList;
  const auto found = std::ranges::find(list, &objectEnt);
  if (found != list.end()) list.erase(found);
}

bool WorldObjectListSystem::IsHaveList(const ObjectEntity& objectEnt) {
  return std::ranges::any_of(WorldManager::GetInstance().ObjectEntList, [&](const ObjectEntity* entry) {
    return entry->ObjectInstanceId == objectEnt.ObjectInstanceId;
  });
}

void WorldEffectListSystem::OnAdd(std::string_view effectKey, SceneObject& object, int instanceId) {
  WorldManager::GetInstance().EffectList.emplace_back().OnInit(effectKey, object, instanceId);
}

void WorldEffectListSystem::OnReleaseListByObject(const SceneObject& object) {
  std::erase_if(WorldManager::GetInstance().EffectList,
                [&](const EffectEntity& effect) { return effect.EffectObject.Get() == &object; });
}

void WorldEffectListSystem::OnReleasePoolAndListByOwnerAndKey(int ownerId, std::string_view keyName) {
  std::erase_if(WorldManager::GetInstance().EffectList, [&](const EffectEntity& effect) {
    if (effect.OwnerInstanceId != ownerId || effect.EffectKey != keyName) return false;
    if (SceneObject* object = effect.EffectObject.Get()) {
      EffectManager::GetInstance().PlayHandleSys.OnRemoveHandle(object->InstanceId());
      ObjectPoolManager::GetInstance().ReleaseEffect(*object);
    }
    return true;
  });
}

}  // namespace Tessera
