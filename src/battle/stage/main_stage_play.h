// The main stage, where the hero spends nearly all his time: three phases of monsters, a boss at the end, and
// all of it within the stage's battle time. A victory leads on to the next stage while break-through is on
// and repeats the same one otherwise; a time-out starts the stage again.
#pragma once

namespace Tessera {

struct StageCourse;

extern const StageCourse kMainStageCourse;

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
