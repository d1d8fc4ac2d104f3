// The time and the kills by which stages end.
#pragma once

#include "engine/action.h"
#include "engine/routine.h"

namespace Tessera {

// Counts while the battle runs, and in its pauses too when `isTimedInPauses`.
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
// Raises the goal at the last kill needed and at every one after it.
void OnUpdateKillCount();
float GetCountFillAmount();
}  // namespace StageBattleKillCountSystem

}  // namespace Tessera
