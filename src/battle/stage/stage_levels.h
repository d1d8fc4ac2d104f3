// Stage levels have no upper limit. The table describes fifty steps, which repeat in every class: level 51 is
// the first step of the second class, "2-1".
#pragma once

#include <string>
#include <string_view>

#include "battle/stage/stage_records.h"
#include "battle/stage/stage_table.h"

namespace Tessera {

namespace StageDataInfoSystem {
// Logs a warning and returns nullptr if the table has no row for this stage.
const StageInfo* GetStageInfo(int stageLevel);
const StageInfo* GetPlayStageInfo();
int GetPlayStageLevel();
int GetMaxPlayStage();  // the highest stage reached
StageEnum GetPlayStageType();
}  // namespace StageDataInfoSystem

namespace StageMainStageLevelSystem {
std::string GetStageName(int stageLevel);
// Returns the main stage that is about as hard as a fight of another kind against enemies of `level`. For
// beginners, it is lower than `level`: the boss of a main stage appears only in the last phase, which leaves
// less time to beat it. Later it can be higher, because the hero's stats reduce the HP of monsters there.
int GetComparableStage(int level);
std::string GetComparableStageName(int level);
// Returns the name of the highest stage that the player has won and in which the monster appears. If there is
// no such stage yet, returns the first one in which it will appear. If several steps contain the monster,
// only the first of them counts.
std::string GetSpawnStageName(std::string_view monsterKey);

void OnPlusStageLevel();
void OnSetNextPlayStage();
}  // namespace StageMainStageLevelSystem

}  // namespace Tessera
