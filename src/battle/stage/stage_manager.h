// Starts, runs and ends stages.
#pragma once

#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_tiers.h"
#include "core/managers/singleton.h"

namespace Tessera {

// Switches from one kind of stage to another.
class StageStartSystem {
 public:
  void OnStart(StageEnum) {}
};

class StageBattleKillCountSystem {
 public:
  void OnUpdateKillCount() {}
};

class StageManager : public Singleton<StageManager> {
 public:
  bool IsDone = false;

  void OnInit();

  StageStartSystem StageStartSys;
  StageBattleKillCountSystem BattleKillCountSys;
  StageDataInfoSystem DataInfoSys;
  StageMainStageLevelSystem MainStageLevelSys;
  StageTierSystem TierSys;
  StageTierCheckSystem TierCheckSys;
  StageTierUpgradeSystem TierUpgradeSys;
};

}  // namespace Tessera
