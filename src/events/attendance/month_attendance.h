// Twenty gifts for a month of coming, one a day. No month has them at present: they begin with an event of
// the type Month_Attendance in the event table.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "events/attendance/attendance_table.h"
#include "items/item_records.h"

namespace Tessera::EventMonthAttendanceSystem {

std::string GetCurrentEventKey();  // blank while none runs
std::vector<EventMonthAttendanceData> GetAttendanceList(std::string_view eventKey);

bool IsAlreadyAttendanceGet();
bool IsAttendanceEnd();
// A new event begins at its first day.
void OnCheckNewAttendanceEvent();

// Gives the next day's reward and says what it was; nothing when there is none today.
std::optional<ItemList> OnTodayClaim();

}  // namespace Tessera::EventMonthAttendanceSystem
