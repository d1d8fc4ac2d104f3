// Starts, runs and ends stages.
#pragma once

#include "battle/stage/beginner_helpers.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_timers.h"
#include "core/managers/singleton.h"

namespace Tessera {

class StageManager : public Singleton<StageManager> {
 public:
  StageMainStagePhaseTimeSystem MainStagePhaseTimeSys;

  StageTimerSystem TimerSys;
  StageBattleTimeSystem BattleTimeSys;
  StageSubTimerCountDownSystem SubTimerCountDownSys;
};

}  // namespace Tessera
