// Computes the hero's battle data from the stats of all sources. After a source has changed its record, the
// battle data follow with the next periodic update. To update them at once:
//
//   StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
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
// Returns the player's battle power without the partners.
double GetBattlePowerByBattleData(const BattleData& battleData);
}  // namespace StatBattleDataToBattlePowerSystem

namespace StatPlayerBattleDataSetSystem {
// Recomputes the battle data of the hero on the field. His current HP don't change.
void OnSetPlayerBattleData();
// Returns the battle data without temporary buffs.
BattleData GetNormalBattleData();
double GetNormalBattlePower();
}  // namespace StatPlayerBattleDataSetSystem

}  // namespace Tessera
