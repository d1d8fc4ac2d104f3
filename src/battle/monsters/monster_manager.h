// Adds the templates of monsters and drops to the pools, and creates the component that spawns queued drops.
// This has to happen before the first monster appears.
#pragma once

#include "battle/drops/monster_drops.h"
#include "core/managers/singleton.h"

namespace Tessera {

class MonsterManager : public Singleton<MonsterManager> {
 public:
  void OnInit();

  ItemDropMonoUpdateSystem* itemDropMonoUpdateSys = nullptr;
};

}  // namespace Tessera
