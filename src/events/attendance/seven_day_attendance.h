// Seven gifts for seven days on which the player comes while the event runs. A day left out costs nothing.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace EventAttendanceSevenDaySystem {
std::string GetCurrentEventKey();  // blank while none runs
bool IsPlayingEvent();
std::vector<EventSevenDayAttendanceRowData> GetEventDataSortList(std::string_view eventKey);  // by day
int GetMaxDay(std::string_view eventKey);
int GetNextClaimDay(std::string_view eventKey);

bool IsClaimed(std::string_view eventKey, int day);
// The one to take today; none once it has been taken.
bool IsCurrentDay(std::string_view eventKey, int day);
bool IsRemainTodayClaimReward();
// Nothing is left of the event, or none runs.
bool IsAllClearClaim();

// Gives today's reward and says what it was; nothing when there is none.
std::optional<ItemList> OnTodayClaimAndClear();
}  // namespace EventAttendanceSevenDaySystem

}  // namespace Tessera
