// A monthly calendar of twenty gifts, one a day. The event table currently has no such event.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera::EventMonthAttendanceSystem {

std::string GetCurrentEventKey();  // empty if no event is running
std::vector<EventMonthAttendanceData> GetAttendanceList(std::string_view eventKey);

bool IsAlreadyAttendanceGet();
bool IsAttendanceEnd();
// Starts again at the first day if a new event has begun.
void OnCheckNewAttendanceEvent();

// Gives today's reward and returns it. Returns nothing if there is none.
std::optional<ItemList> OnTodayClaim();

}  // namespace Tessera::EventMonthAttendanceSystem
