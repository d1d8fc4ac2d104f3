// The main stage, where the hero spends nearly all his time: three phases of monsters, a boss at the end, and
// all of it within the stage's battle time. A victory leads on to the next stage while break-through is on
// and repeats the same one otherwise; a time-out starts the stage again.
#pragma once

#include <vector>

#include "engine/action.h"
#include "engine/routine.h"

namespace Tessera {

struct StageInfo;

namespace StageMainStagePlaySystem {
Routine _OnStartMainStage();
// Ends the phase that is over and begins the next one, or wins the stage.
void OnStartPhase();
void OnVictory();
void OnTimeOut();
void OnStopStage();
}  // namespace StageMainStagePlaySystem

namespace StagePhaseSystem {
void OnResetPhase();
void OnZeroPhase();
void OnPlusPhase();
int GetCurrentPhase();
void OnClearPhaseMonster();
void OnSetPhaseFullMonster(const std::vector<int>& infoSpawnMonsterCounts);
void OnSetPhaseFullMonsterPlus(int count);
// A monster died; the last one of a phase ends it.
void OnMonsterDieToPlusPhaseKillCount();
}  // namespace StagePhaseSystem

class StageMainStagePhaseTimeSystem {
 public:
  void OnSetTimer(float battleTime, Action timeOut);
  void OnStartTimerCountDown();
  void OnStopTimerCountDown() { handle_.Stop(); }

 private:
  Routine CountDown();
  RoutineHandle handle_;
};

namespace StageCheckSystem {
// The stage being played is the newest the player has reached.
bool IsFirstClear();
}  // namespace StageCheckSystem

namespace StageChangeSystem {
void OnStageLevelChange(int stageLevel);
}  // namespace StageChangeSystem

namespace StageBreakThroughSystem {
bool IsBreakThroughTrue();
void OnUseBreakThrough();
void OnNotUseBreakThrough();
void OnFirstSet();
}  // namespace StageBreakThroughSystem

}  // namespace Tessera
