// Records the days on which the player has played, even if the clock is wrong at times. When the clock goes
// back, the game can't know whether it is wrong now or was wrong before. So a reward that was claimed on a
// later date counts as claimed for the time being (IsTakenToday).
#pragma once

#include <string>
#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

namespace TimerNewDayRecordSystem {
// Whether the server's date begins a new day for the player.
bool IsNewDay();
// Records a day of play, as "yyyy-MM-dd". Removes the oldest days if too many are recorded.
void OnAddNewDay(const std::string& currentDateTime);
// Records the changed date without beginning a new day. Call this if IsNewDay() is false after a change of
// date, for example because the clock was corrected.
void OnClockCorrected();
}  // namespace TimerNewDayRecordSystem

// Whether something was claimed today. The parameter is the server's date or time of the last claim. If that
// date is still ahead, because the clock has gone back, the claim counts as today's until the date moves
// forward again.
bool IsTakenToday(std::string_view lastDay);
bool IsTakenToday(DateTime last);

// Whether the player has played on more than seven days since `date`. Counts recorded days instead of
// calendar days, because a wrong clock could be years ahead.
bool IsLongPast(std::string_view date);

}  // namespace Tessera
