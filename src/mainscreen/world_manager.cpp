#include "mainscreen/world_manager.h"

#include <algorithm>

#include "core/effects/object_entity.h"

namespace Tessera {

void WorldManager::OnInit() {
  IsDone = true;
}

void WorldObjectTagSystem::OnSetTag(SceneObject& obj, TagEnum tagType) {
  obj.AddTag(tagType == TagEnum::Wall ? "Wall" : "ObjectEntity");
}

void WorldObjectListSystem::SetAddList(ObjectEntity& objectEnt) {
  WorldManager::GetInstance().ObjectEntList.push_back(&objectEnt);
}

void WorldObjectListSystem::SetDeleteList(const ObjectEntity& objectEnt) {
  std::vector<ObjectEntity*>& list = WorldManager::GetInstance().ObjectEntList;
  const auto found = std::ranges::find(list, &objectEnt);
  if (found != list.end()) list.erase(found);
}

bool WorldObjectListSystem::IsHaveList(const ObjectEntity& objectEnt) const {
  return std::ranges::any_of(WorldManager::GetInstance().ObjectEntList, [&](const ObjectEntity* entry) {
    return entry->ObjectInstanceId == objectEnt.ObjectInstanceId;
  });
}

}  // namespace Tessera
