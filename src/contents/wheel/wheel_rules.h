// The turns of the lucky wheel: they come back with time, and each draws a sector and pays what it holds.
//
//   if (const SpinRewardInfo* sector = StartTurn()) {
//     ...                                   // the wheel runs out
//     const ItemList won = PayTurn(*sector);  // is on the device already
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
// With all points there, the next one begins to come only now.
void OnUseOneTimePointAndLastTimeSet();
double GetNextPointRemainSeconds();  // 0 with all points there
}  // namespace SpinKingRecordSystem

namespace SpinKingPointChargeCheckSetSystem {
// Adds the points whose time has come. The first call fills them up.
void OnCheckAndSetPointAndSetLastChargeDateTime();
}  // namespace SpinKingPointChargeCheckSetSystem

namespace SpinKingRewardPickSystem {
const SpinRewardInfo* GetOneRewardInfoPick();
}  // namespace SpinKingRewardPickSystem

namespace SpinKingInfoSystem {
const SpinRewardInfo* GetSpinDungeonBattleRewardInfo();
}  // namespace SpinKingInfoSystem

// Takes a point and draws the sector; nullptr when there is none to take.
const SpinRewardInfo* StartTurn();
// Gives what the sector holds and saves it. A duel pays when it is over.
ItemList PayTurn(const SpinRewardInfo& sector);

}  // namespace Tessera
