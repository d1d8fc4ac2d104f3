// Starts, runs and ends stages.
#pragma once

#include "battle/stage/beginner_helpers.h"
#include "battle/stage/event_item_drops.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_screens.h"
#include "battle/stage/stage_start.h"
#include "battle/stage/stage_tiers.h"
#include "battle/stage/stage_timers.h"
#include "core/managers/singleton.h"

namespace Tessera {

class StageManager : public Singleton<StageManager> {
 public:
  bool IsDone = false;

  void OnInit();

  StageStartSystem StageStartSys;
  StageTypeSystem TypeSys;
  StageBattleStartSystem BattleStartSys;
  StageSettingSystem SettingSys;
  StageUiOnOffSystem UiOnOffSys;

  StageMainStagePlaySystem MainStagePlaySys;
  StagePhaseSystem PhaseSys;
  StageMainStagePhaseTimeSystem MainStagePhaseTimeSys;
  StageCheckSystem CheckSys;
  StageChangeSystem ChangeSys;
  StageBreakThroughSystem BreakThroughSys;
  StageBeginnerHelperSystem BeginnerHelperSys;
  StageEventItemDropSystem EventItemDropSys;
  StageQuickIdleRewardSystem QuickIdleRewardSys;

  StageTimerSystem TimerSys;
  StageBattleTimeSystem BattleTimeSys;
  StageSubTimerCountDownSystem SubTimerCountDownSys;
  StageBattleKillCountSystem BattleKillCountSys;

  StageDataInfoSystem DataInfoSys;
  StageMainStageLevelSystem MainStageLevelSys;
  StageTierSystem TierSys;
  StageTierCheckSystem TierCheckSys;
  StageTierUpgradeSystem TierUpgradeSys;
};

}  // namespace Tessera
