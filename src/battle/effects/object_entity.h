// Identifies a unit in the world, whatever its kind, and keeps the effects that belong to it.
#pragma once

#include <string>
#include <string_view>

#include "engine/component.h"
#include "engine/ordered_map.h"

namespace Tessera {

class MonsterEntity;
class NpcEntity;
class PlayerEntity;

// An effect: either an entry in the world's list of playing effects, or one that a unit keeps.
struct EffectEntity {
  std::string EffectKey;
  int OwnerInstanceId = 0;  // only in the world's list: instance id of the owner's object, or 0 for none
  bool IsUse = false;
  Handle<SceneObject> EffectObject;
  double DelaySeconds = 0, PlaySeconds = 0;  // only for a unit's own effect

  void OnInit(std::string_view key, SceneObject& object, int instanceId);
};

enum class ObjectEntityEnum { Player, Monster, Npc };

class ObjectEntity : public Component {
 public:
  ObjectEntityEnum ObjectEntityType = ObjectEntityEnum::Player;
  int ObjectInstanceId = 0;  // instance id of the unit's object
  std::string PartnerKey;    // empty unless the unit is a partner
  int TeamNumber = 0;        // units of different teams are enemies

  // The unit itself. Only the handle for its type is set. Townspeople have the type Player too, so NpcEnt is
  // always empty.
  Handle<PlayerEntity> PlayerEnt;
  Handle<MonsterEntity> MonsterEnt;
  Handle<NpcEntity> NpcEnt;

  // The unit's own effects by key. They stay with the object when it returns to its pool and is reused.
  OrderedMap<std::string, EffectEntity> AttachEffectDic;

  // Call OnSetPlayer or OnSetMonster each time the object is taken from its pool.
  void OnSetPlayer(Handle<PlayerEntity> playerEnt);
  void OnSetMonster(Handle<MonsterEntity> monsterEnt);
  void SetClear();

  void OnReturnToPool() override;
};

}  // namespace Tessera
