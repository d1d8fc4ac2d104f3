// What monsters need before the first one comes: their templates, and the drops that wait to be handed out.
#pragma once

#include "battle/drops/monster_drops.h"
#include "core/managers/singleton.h"

namespace Tessera {

class MonsterManager : public Singleton<MonsterManager> {
 public:
  // Makes the templates of monsters and drops known to the pools.
  void OnInit();

  ItemDropMonoUpdateSystem* itemDropMonoUpdateSys = nullptr;
};

}  // namespace Tessera
