// Calls the character of a player with a similar rank. The helper fights at the hero's side until the stage
// ends. A call costs a point, and points come back with time.
#pragma once

#include <string>

#include "battle/units/battle_data.h"

namespace Tessera {

namespace HelperCheckSystem {
bool IsHavePoint();
// True on the first stages, where helpers can't be called.
bool IsBeginnerNotPass();
}  // namespace HelperCheckSystem

namespace HelperRecordSystem {
int GetCurrentPoint();
double GetNextPointRemainSeconds();  // 0 if no point is missing
void OnCheckPointChargeAndSetDateTime();
}  // namespace HelperRecordSystem

namespace HelperSpawnSystem {
// Calls a helper. He joins once he is loaded and a main-stage fight is running; the point is spent only then.
void OnCheckAndSpawn();
void SetSpawnRanker(const OnlineBattleData& onlineBattleData, int otherPlayerRanking);
// Adds a copy of the hero as the helper, slightly weaker or stronger than he is. Used if there is no player
// with a similar rank, or if that player's character couldn't be loaded.
void SetSpawnBot();
}  // namespace HelperSpawnSystem

}  // namespace Tessera
