// Who an object of the battle is: the component by which hits, skills and effects know a unit.
#pragma once

#include <string>
#include <string_view>

#include "engine/component.h"
#include "engine/ordered_map.h"

namespace Tessera {

class MonsterEntity;
class NpcEntity;
class PlayerEntity;

// One effect: an entry of the world's list of playing effects, or an effect that a unit keeps.
struct EffectEntity {
  std::string EffectKey;
  int OwnerInstanceId = 0;  // the unit whose effect it is; 0 for nobody's
  bool IsUse = false;       // the entry is taken, or the unit's effect is showing
  Handle<SceneObject> EffectObject;
  double DelaySeconds = 0, PlaySeconds = 0;  // of a unit's own effect

  void OnInit(std::string_view key, SceneObject& object, int instanceId);
};

enum class ObjectEntityEnum { Player, Monster, Npc };

class ObjectEntity : public Component {
 public:
  ObjectEntityEnum ObjectEntityType = ObjectEntityEnum::Player;
  int ObjectInstanceId = 0;  // of the unit's object; owner of its effects
  std::string PartnerKey;    // of partners
  int TeamNumber = 0;        // units of different teams are enemies

  // The unit behind the object; only the one of its type is set. Townspeople are of the type Player.
  Handle<PlayerEntity> PlayerEnt;
  Handle<MonsterEntity> MonsterEnt;
  Handle<NpcEntity> NpcEnt;

  // The unit's own effects by key. They stay with the object through all its uses.
  OrderedMap<std::string, EffectEntity> AttachEffectDic;

  // Once for each use of the object.
  void OnSetPlayer(Handle<PlayerEntity> playerEnt);
  void OnSetMonster(Handle<MonsterEntity> monsterEnt);
  void SetClear();

  void OnReturnToPool() override;
};

}  // namespace Tessera
