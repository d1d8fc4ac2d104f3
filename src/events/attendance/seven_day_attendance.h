// Seven gifts, for seven days of attendance during the event. The days needn't be consecutive.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace EventAttendanceSevenDaySystem {
std::string GetCurrentEventKey();  // empty if no event is running
bool IsPlayingEvent();
std::vector<EventSevenDayAttendanceRowData> GetEventDataSortList(std::string_view eventKey);  // sorted by day
int GetMaxDay(std::string_view eventKey);
int GetNextClaimDay(std::string_view eventKey);

bool IsClaimed(std::string_view eventKey, int day);
// Whether this day's gift can be taken today. False for every day once today's gift is taken.
bool IsCurrentDay(std::string_view eventKey, int day);
bool IsRemainTodayClaimReward();
// Also true if no event is running.
bool IsAllClearClaim();

// Gives today's reward and returns it. Returns nothing if there is none.
std::optional<ItemList> OnTodayClaimAndClear();
}  // namespace EventAttendanceSevenDaySystem

}  // namespace Tessera
