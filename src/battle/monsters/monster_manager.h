// The systems that bring monsters into the world, let them live there and take them out again.
//
//   MonsterMainStageSpawnSystem::OnStartMainStageSpawn(stageLevel);
//   ...
//   MonsterClearSystem::OnMonsterEntityAllClear();
#pragma once

#include "battle/drops/monster_drops.h"
#include "core/managers/singleton.h"

namespace Tessera {

class MonsterManager : public Singleton<MonsterManager> {
 public:
  // Makes the templates of monsters and drops known to the pools.
  void OnInit();

  // --- Life and death

  ItemDropMonoUpdateSystem* itemDropMonoUpdateSys = nullptr;
};

}  // namespace Tessera
