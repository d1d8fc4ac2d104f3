// What is in the world right now: the player's unit, all other units, effects and the map. Whoever brings
// something into the world puts it on its list and takes it off again.
#pragma once

#include <vector>

#include "core/managers/singleton.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

enum class TagEnum { ObjectEntity, Wall };

class WorldObjectTagSystem {
 public:
  void OnSetTag(SceneObject& obj, TagEnum tagType);
};

class WorldObjectListSystem {
 public:
  void SetAddList(ObjectEntity& objectEnt);
  void SetDeleteList(const ObjectEntity& objectEnt);
  bool IsHaveList(const ObjectEntity& objectEnt) const;
};

class WorldManager : public Singleton<WorldManager> {
 public:
  bool IsDone = false;

  void OnInit();

  PlayerEntity* PlayerEnt = nullptr;         // the player's own character, from its first appearance on
  std::vector<ObjectEntity*> ObjectEntList;  // everyone who can be fought, in the order of arrival
  std::vector<PlayerEntity*> PartnerPlayerEntList;

  WorldObjectTagSystem ObjectTagSys;
  WorldObjectListSystem ObjectListSys;
};

}  // namespace Tessera
