// Access to the stat table, and the delayed update of the battle data.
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
