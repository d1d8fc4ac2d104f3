// Calls the character of a player who stands near this one on the ranking. It fights at the hero's side until
// the stage ends. A call costs a point, and points come back with time.
#pragma once

#include <string>

#include "battle/units/battle_data.h"

namespace Tessera {

namespace HelperCheckSystem {
bool IsHavePoint();
// On the first stages nobody can be called.
bool IsBeginnerNotPass();
}  // namespace HelperCheckSystem

namespace HelperRecordSystem {
int GetCurrentPoint();
double GetNextPointRemainSeconds();  // 0 when all are there
void OnCheckPointChargeAndSetDateTime();
}  // namespace HelperRecordSystem

namespace HelperSpawnSystem {
// Somebody comes as soon as he is found and a fight of the main stage runs. Only then the point is spent.
void OnCheckAndSpawn();
void SetSpawnRanker(const OnlineBattleData& onlineBattleData, int otherPlayerRanking);
// For when nobody is near: somebody much like the hero.
void SetSpawnBot();
}  // namespace HelperSpawnSystem

}  // namespace Tessera
