// Stage levels count on without end; the table describes fifty steps. Level 51 is the first step of the
// second class, "2-1".
#pragma once

#include <string>
#include <string_view>

#include "battle/stage/stage_records.h"
#include "battle/stage/stage_table.h"

namespace Tessera {

namespace StageDataInfoSystem {
// nullptr and a warning when the table lacks the step.
const StageInfo* GetStageInfo(int stageLevel);
const StageInfo* GetPlayStageInfo();
int GetPlayStageLevel();
int GetMaxPlayStage();  // the highest reached
StageEnum GetPlayStageType();
}  // namespace StageDataInfoSystem

namespace StageMainStageLevelSystem {
std::string GetStageName(int stageLevel);
// The stage whose boss asks for the same strength as enemies of that level who come at once and get all the
// time.
int GetStageAsHardAs(int level);
std::string GetNameOfStageAsHardAs(int level);
// Where the player has met a monster: the last stage won of the first step that brings it.
std::string GetSpawnStageName(std::string_view monsterKey);

void OnPlusStageLevel();
void OnSetNextPlayStage();
}  // namespace StageMainStageLevelSystem

}  // namespace Tessera
