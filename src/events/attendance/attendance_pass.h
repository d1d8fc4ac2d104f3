// The monthly attendance pass. Each date on which the player sees its screen unlocks the next day of the
// pass. A day has a free reward, and another for players who have bought the pass. A late purchase also
// unlocks the paid rewards of earlier days.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace AttendancePassDataInfoSystem {
std::string GetCurrentAttendancePassKey();  // empty if no pass is running
std::vector<AttendancePassRewardData> GetRewardList(std::string_view passKey);
// The last day that the player can still reach if he comes every day until the pass ends.
int GetLastReachableDay(std::string_view passKey);
}  // namespace AttendancePassDataInfoSystem

namespace AttendancePassCheckSystem {
bool IsPlayEvent();
bool IsPurchasePass(std::string_view passKey);
bool IsCorrectAttendanceOfDay(std::string_view passKey, int day);  // the player has reached that day
// Call IsFreeClaimed and IsPaidClaimed only for days that the player has reached.
bool IsFreeClaimed(std::string_view passKey, int day);
bool IsPaidClaimed(std::string_view passKey, int day);

bool IsPossibleClaim(std::string_view passKey, int day);
}  // namespace AttendancePassCheckSystem

namespace AttendancePassRecordSystem {
// Counts today's visit, once per server day.
void OnSetNewDayAttendance();
// Gives the rewards of a day that the player can claim now, and returns them. Empty if there are none.
ItemList OnClaim(std::string_view passKey, int day);
// Call this when the payment for a pass has arrived. Unlocks the current pass. If the player already owns
// the current pass, unlocks the next one that he doesn't own.
void OnPurchaseComplete(std::string_view shopKey);
}  // namespace AttendancePassRecordSystem

}  // namespace Tessera
