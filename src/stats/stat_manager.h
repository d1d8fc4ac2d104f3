// What makes the player strong: the rows of the stat table, and the wait that gathers changes to the battle
// data. The sources themselves are listed in stat_sources.cpp.
#pragma once

#include "core/managers/singleton.h"
#include "stats/battle_data_wait.h"
#include "stats/stat_table.h"

namespace Tessera {

class StatManager : public Singleton<StatManager> {
 public:
  void OnInit();

  UpdateWaitBattleDataSystem WaitBattleDataSys;
  StatGetSTOSystem StatGetSTOSys;
};

}  // namespace Tessera
