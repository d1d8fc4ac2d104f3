// The one way from any stage to any other. What a stage needs undone when it is left it puts on the event
// hub's stage-change list; the switch runs that list, so no stage knows which one follows it.
#pragma once

#include "battle/stage/stage_records.h"
#include "engine/action.h"

namespace Tessera {

namespace StageStartSystem {
void OnStart(StageEnum stageEnum);
void OnStageChangeStart();
void OnStageChangeFinish();  // the new stage is set up
}  // namespace StageStartSystem

namespace StageTypeSystem {
void OnSet(StageEnum stageType);
StageEnum OnGet();
}  // namespace StageTypeSystem

// Units act and timers count only while the battle runs.
namespace StageBattleStartSystem {
void OnBattleStart();
void OnBattleStop();
}  // namespace StageBattleStartSystem

// How the stages of the contents end.
namespace StageSettingSystem {
void OnSetVictoryAction(Action action);
void OnSetFailAction(Action action);
void OnSetTimeOutAction(Action action);
void OnSetExitAction(Action action);
void OnSetTimer(float seconds);
void OnSetRound(int round);
void OnClearEvents();
}  // namespace StageSettingSystem

}  // namespace Tessera
