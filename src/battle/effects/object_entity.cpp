#include "battle/effects/object_entity.h"

#include "engine/scene_object.h"

namespace Tessera {

void EffectEntity::OnInit(std::string_view key, SceneObject& object, int instanceId) {
  EffectKey = key;
  OwnerInstanceId = instanceId;
  EffectObject = object;
  IsUse = true;
}

void ObjectEntity::OnSetPlayer(Handle<PlayerEntity> playerEnt) {
  SetClear();
  ObjectEntityType = ObjectEntityEnum::Player;
  PlayerEnt = playerEnt;
  ObjectInstanceId = Object().InstanceId();
}

void ObjectEntity::OnSetMonster(Handle<MonsterEntity> monsterEnt) {
  SetClear();
  ObjectEntityType = ObjectEntityEnum::Monster;
  MonsterEnt = monsterEnt;
  ObjectInstanceId = Object().InstanceId();
}

void ObjectEntity::SetClear() {
  PlayerEnt = {};
  MonsterEnt = {};
  NpcEnt = {};
  PartnerKey.clear();
}

void ObjectEntity::OnReturnToPool() {
  for (auto& [key, effect] : AttachEffectDic) {
    effect.IsUse = false;
    if (effect.EffectObject) effect.EffectObject->SetActive(false);
  }
}

}  // namespace Tessera
