// Switches from any stage to any other. If something has to be undone when a stage is left, the stage adds a
// handler to UpdateManager::StageChangeEvent, which the switch raises.
#pragma once

#include "battle/stage/stage_records.h"
#include "engine/action.h"

namespace Tessera {

struct StageKind;

namespace StageStartSystem {
void OnStart(StageEnum stageEnum);
void OnStart(const StageKind& kind);
// Ends the current stage, with its routine, timer, handlers and screens. Removes all fighters except the hero
// and his partners.
void OnLeave();
// Stops the fight until the battle begins again. Partners continue the attacks and casts that they have
// begun.
void OnStopFight();
}  // namespace StageStartSystem

namespace StageTypeSystem {
void OnSet(StageEnum stageType);
StageEnum OnGet();
}  // namespace StageTypeSystem

// While the battle is stopped, no unit begins an attack. The stage's time stops too, unless it also counts in
// pauses.
namespace StageBattleStartSystem {
void OnBattleStart();
void OnBattleStop();
}  // namespace StageBattleStartSystem

// Sets how the stage being played can end.
namespace StageSettingSystem {
void OnSetVictoryAction(Action action);
void OnSetFailAction(Action action);
void OnSetTimeOutAction(Action action);
void OnSetExitAction(Action action);
void OnSetTimer(float seconds, bool isTimedInPauses);
void OnClearEvents();
}  // namespace StageSettingSystem

}  // namespace Tessera
