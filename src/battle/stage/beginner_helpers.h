// Five friends who fight beside a new player on the first stages.
#pragma once

#include "battle/units/battle_data.h"

namespace Tessera {

namespace StageBeginnerHelperSystem {
// Adds the helpers. They leave when the stage ends.
void OnSetFiveHelpers(int stageLevel);
BattleData GetBattleData(int stageLevel);
}  // namespace StageBeginnerHelperSystem

}  // namespace Tessera
