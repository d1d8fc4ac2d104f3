// Sums up what makes the player strong. Each source of stats has a system that writes its record anew when
// something about it changed; new battle data come from the sum of all records.
//
//   StatArtifactInventorySystem::SetArtifactCalculateToDic();
//   StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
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
