// The days on which the player has played, whatever the clock does. When it goes back, nobody knows whether
// it is wrong now or was before: so that day gives nothing twice, and the next one is a day like others.
#pragma once

#include <string>
#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

namespace TimerNewDayRecordSystem {
// Whether the server's day hasn't begun for the player yet.
bool IsNewDay();
// Adds a date ("yyyy-MM-dd"); the list stays short.
void OnAddNewDay(const std::string& currentDateTime);
// The clock shows another date, but no new day.
void OnGoOn();
}  // namespace TimerNewDayRecordSystem

// Whether something was taken today, by the server's day or time at which it was taken last. One that lies
// ahead counts as today's while the clock has just gone back, and no more from the next day on.
bool IsTakenToday(std::string_view lastDay);
bool IsTakenToday(DateTime last);

// Whether the player has played for a week of days since: that no clock can claim that was wrong for one.
bool IsLongPast(std::string_view date);

}  // namespace Tessera
