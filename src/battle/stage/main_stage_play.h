// The main stage: three phases of monsters with a boss at the end, all within the stage's battle time. After
// a victory the next stage begins if break-through is on; otherwise the same stage repeats. A time-out
// restarts the stage.
#pragma once

namespace Tessera {

struct StageCourse;

extern const StageCourse kMainStageCourse;

namespace StageCheckSystem {
// Returns whether the stage being played is the highest that the player has reached.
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
