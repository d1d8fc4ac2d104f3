// The timers and kill counts by which the stages of the contents end. The main stage has a timer of its own.
#pragma once

#include "engine/action.h"
#include "engine/routine.h"

namespace Tessera {

// Counts only while the battle runs; a battle that stops ends the count without a time-out.
class StageTimerSystem {
 public:
  void OnStart();
  void OnStop() { handle_.Stop(); }

 private:
  Routine CountDown();
  RoutineHandle handle_;
};

// Counts whether the battle runs or not.
class StageBattleTimeSystem {
 public:
  void OnFirstSetTime(float setTime, Action actionEvent);
  void OnStartTimeCountDown();
  void OnStopTimeCountDown() { handle_.Stop(); }

 private:
  Routine CountDown();
  RoutineHandle handle_;
};

// One action, a second after the battle time.
class StageSubTimerCountDownSystem {
 public:
  void OnStartCountDown(float battleTime, Action timeOutAction);
  void OnStopCountDown() { handle_.Stop(); }

 private:
  Routine CountDown(float battleTime, Action timeOutAction);
  RoutineHandle handle_;
};

namespace StageBattleKillCountSystem {
void OnStartKillCount(int killCount, Action actionEvent);
// Raises the goal at the last kill needed and at every one after it.
void OnUpdateKillCount();
float GetCountFillAmount();
}  // namespace StageBattleKillCountSystem

}  // namespace Tessera
