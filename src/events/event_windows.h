// Finds the event that is running now. The start time belongs to an event, the end time doesn't. Attendance
// events, the exchange and the dice board start everywhere at the same moment, by the server's clock. The
// roulettes and the hot times have local dates: they start at the same hour of each player's day.
//
// EventSTO::InfoDic has the dates of the attendance events and of the exchange. The dice board, the roulettes
// and the hot times have their own dictionaries with dates.
#pragma once

#include <algorithm>

#include "core/numbers/get_date_time.h"
#include "events/event_table.h"

namespace Tessera {

// Returns the first entry (a key and its row) that is running at `now` and for which `isMeant` is true.
// Returns nullptr if there is none.
template <class Rows, class Row, class Test>
const auto* FirstRunning(const Rows& rows, DateTime Row::*start, DateTime Row::*end, DateTime now,
                         Test isMeant) {
  const auto found = std::ranges::find_if(rows, [&](const auto& entry) {
    return entry.second.*start <= now && now < entry.second.*end && isMeant(entry.second);
  });
  return found == rows.end() ? nullptr : &*found;
}
template <class Rows, class Row>
const auto* FirstRunning(const Rows& rows, DateTime Row::*start, DateTime Row::*end, DateTime now) {
  return FirstRunning(rows, start, end, now, [](const Row&) { return true; });
}

namespace EventDataInfoSystem {
// Returns the running event of this type in EventSTO::InfoDic, or nullptr.
inline const auto* GetRunning(EventEnum type) {
  return FirstRunning(EventSTO::GetInstance().InfoDic, &EventInfo::Start_Date_UTC_Time,
                      &EventInfo::End_Date_UTC_Time, GetDateTime::GetServerTime(),
                      [type](const EventInfo& info) { return info.Event_Type == type; });
}
// Returns the running event in a dictionary of events with local dates, or nullptr.
template <class Row>
const auto* GetRunningLocal(const OrderedMap<std::string, Row>& rows) {
  return FirstRunning(rows, &Row::Start_Date_Local_Time, &Row::End_Date_Local_Time,
                      GetDateTime::GetServerLocalTime());
}
}  // namespace EventDataInfoSystem

}  // namespace Tessera
