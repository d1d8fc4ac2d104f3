#include "battle/monsters/monster_manager.h"

#include "battle/drops/drop_item_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/fall_show.h"
#include "battle/show/victory_exit.h"
#include "engine/object_pool.h"
#include "engine/scene_object.h"

namespace Tessera {

void MonsterManager::OnInit() {
  MonsterEntity::AddTemplates();
  GamePools().AddTemplate("MonsterFall", MonsterFall::Equip);
  GamePools().AddTemplate("VictoryExit", VictoryExit::Equip);
  GamePools().AddTemplate("DropItem", DropItemEntity::Equip);
  if (itemDropMonoUpdateSys) return;
  SceneObject& drops = SceneObject::Create("Drops");
  drops.KeepAcrossScenes();
  itemDropMonoUpdateSys = &drops.Add<ItemDropMonoUpdateSystem>();
}

}  // namespace Tessera
