// A pass for the days of a month. Each day on which the player looks at it opens one more row: a gift for
// everybody, and another for who has bought the pass, whenever he does.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace AttendancePassDataInfoSystem {
std::string GetCurrentAttendancePassKey();  // blank while none runs
std::vector<AttendancePassRewardData> GetRewardList(std::string_view passKey);
// How far a player still gets who comes every day until the pass ends.
int GetLastReachableDay(std::string_view passKey);
}  // namespace AttendancePassDataInfoSystem

namespace AttendancePassCheckSystem {
bool IsPlayEvent();
bool IsPurchasePass(std::string_view passKey);
bool IsCorrectAttendanceOfDay(std::string_view passKey, int day);  // it has come
// Of a day that has come.
bool IsFreeClaimed(std::string_view passKey, int day);
bool IsPaidClaimed(std::string_view passKey, int day);
bool IsPossibleClaim(std::string_view passKey, int day);
}  // namespace AttendancePassCheckSystem

namespace AttendancePassRecordSystem {
// Once a server day.
void OnSetNewDayAttendance();
// Gives whatever is open on a day and says what it was.
ItemList OnClaim(std::string_view passKey, int day);
// The store has been paid for a pass. It opens the one that runs, or the next one if the money came so late
// that this one is bought already.
void OnPurchaseComplete(std::string_view shopKey);
}  // namespace AttendancePassRecordSystem

}  // namespace Tessera
