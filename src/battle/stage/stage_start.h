// The one way from any stage to any other. What a stage needs undone when it is left it puts on the event
// hub's stage-change list; the switch runs that list.
#pragma once

#include "battle/stage/stage_records.h"
#include "engine/action.h"

namespace Tessera {

struct StageKind;

namespace StageStartSystem {
void OnStart(StageEnum stageEnum);
void OnStart(const StageKind& kind);
// Nothing of the stage is left: no routine, time, handler or screen, and no fighter but the hero and his
// partners. May run twice.
void OnLeave();
// Everybody lays down arms until the battle begins again.
void OnStopFight();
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

// How the stage being played ends.
namespace StageSettingSystem {
void OnSetVictoryAction(Action action);
void OnSetFailAction(Action action);
void OnSetTimeOutAction(Action action);
void OnSetExitAction(Action action);
void OnSetTimer(float seconds, bool isTimedInPauses);
void OnClearEvents();
}  // namespace StageSettingSystem

}  // namespace Tessera
