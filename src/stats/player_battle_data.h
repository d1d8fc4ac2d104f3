// From the stats of all sources to the numbers that the player fights with.
//
//   StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();      // after a source changed: at once
//   StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);  // or with the next pass,
//   cheap in a burst
#pragma once

#include "battle/units/battle_data.h"
#include "stats/stat_data.h"

namespace Tessera {

namespace StatStatDicSumSystem {
StatData GetCalculateStatDicSum(bool IncludeTemporary);
}  // namespace StatStatDicSumSystem

namespace StatCalculateStatDicToBattleDataSystem {
BattleData GetCalculateStatDicToBattleData(const StatData& sum);
}  // namespace StatCalculateStatDicToBattleDataSystem

namespace StatDataToBattleDataConvertSystem {
void OnStatDataToBattleData(const StatData& stats, BattleData& battleData);
}  // namespace StatDataToBattleDataConvertSystem

namespace StatBattleDataToBattlePowerSystem {
// The player's power without that of the partners.
double GetBattlePowerByBattleData(const BattleData& battleData);
}  // namespace StatBattleDataToBattlePowerSystem

namespace StatPlayerBattleDataSetSystem {
// Renews the numbers of the player's unit in the world. Its present HP stay, and a full life stays full.
void OnSetPlayerBattleData();
// The lasting numbers, without buffs that run for a while.
BattleData GetNormalBattleData();
double GetNormalBattlePower();
}  // namespace StatPlayerBattleDataSetSystem

}  // namespace Tessera
