// The time limit and the kill counter of a stage.
#pragma once

#include "engine/action.h"
#include "engine/routine.h"

namespace Tessera {

// Counts down only while the battle runs or, with `isTimedInPauses`, all the time.
class StageTimerSystem {
 public:
  void OnStart(bool isTimedInPauses);
  void OnStop() { handle_.Stop(); }

 private:
  Routine CountDown(bool isTimedInPauses);
  RoutineHandle handle_;
};

namespace StageBattleKillCountSystem {
void OnStartKillCount(int killCount, Action actionEvent);
// Counts a kill. Raises BattleKillCountGoalEvent at the last kill needed and at every further one.
void OnUpdateKillCount();
float GetCountFillAmount();
}  // namespace StageBattleKillCountSystem

}  // namespace Tessera
