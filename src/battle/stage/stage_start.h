// The one way from any stage to any other. What a stage needs undone when it is left it puts on the event
// hub's stage-change list; the switch runs that list, so no stage knows which one follows it.
#pragma once

#include "battle/stage/stage_records.h"
#include "engine/action.h"

namespace Tessera {

class StageStartSystem {
 public:
  void OnStart(StageEnum stageEnum);
  void OnStageChangeStart();
  void OnStageChangeFinish();  // the new stage is set up
};

class StageTypeSystem {
 public:
  void OnSet(StageEnum stageType);
  StageEnum OnGet() const;
};

// Units act and timers count only while the battle runs.
class StageBattleStartSystem {
 public:
  void OnBattleStart();
  void OnBattleStop();
};

// How the stages of the contents end.
class StageSettingSystem {
 public:
  void OnSetVictoryAction(Action action);
  void OnSetFailAction(Action action);
  void OnSetTimeOutAction(Action action);
  void OnSetExitAction(Action action);
  void OnSetTimer(float seconds);
  void OnSetRound(int round);
  void OnClearEvents();
};

}  // namespace Tessera
