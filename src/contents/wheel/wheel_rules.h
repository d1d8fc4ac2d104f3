// Turns of the lucky wheel. Each costs a point and gives the prize of a random sector. Points come back with
// time.
//
//   if (const SpinRewardInfo* sector = StartTurn()) {
//     ...                                     // the wheel turns
//     const ItemList won = PayTurn(*sector);  // already given and saved
//   }
#pragma once

#include "contents/wheel/wheel_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace SpinKingCheckSystem {
bool IsHavePoint();
}  // namespace SpinKingCheckSystem

namespace SpinKingRecordSystem {
int GetCurrentPoint();
// Spends a point. If the points were full, the time until the next one comes back starts now.
void OnUseOneTimePointAndLastTimeSet();
double GetNextPointRemainSeconds();  // 0 if the points are full
}  // namespace SpinKingRecordSystem

namespace SpinKingPointChargeCheckSetSystem {
// Adds the points that have come back since the last call. The first call gives a new player all points.
void OnCheckAndSetPointAndSetLastChargeDateTime();
}  // namespace SpinKingPointChargeCheckSetSystem

namespace SpinKingRewardPickSystem {
const SpinRewardInfo* GetOneRewardInfoPick();
}  // namespace SpinKingRewardPickSystem

namespace SpinKingInfoSystem {
const SpinRewardInfo* GetSpinDungeonBattleRewardInfo();
}  // namespace SpinKingInfoSystem

// Spends a point and returns a random sector, or nullptr if there is no point left.
const SpinRewardInfo* StartTurn();
// Gives the sector's prize, saves, and returns the prize. For a duel, gives and returns nothing: the duel
// gives its reward when it ends.
ItemList PayTurn(const SpinRewardInfo& sector);

}  // namespace Tessera
