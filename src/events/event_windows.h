// Which event runs now. A window holds its first moment, not its last. Most open everywhere at the same
// moment, by the server's clock; those with local dates open at the same hour of every player's day.
//
// A new event takes a general row (InfoDic) and its name in EventEnum. Dictionaries with dates of their own
// are for events whose every round has other rules, as the wheels have.
#pragma once

#include <algorithm>

#include "core/numbers/get_date_time.h"
#include "events/event_table.h"

namespace Tessera {

// The first entry of the dictionary that `isMeant` and whose window holds `now`: its key and its row. Nothing
// outside of all.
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
// Of the events that share the table's general rows.
inline const auto* GetRunning(EventEnum type) {
  return FirstRunning(EventSTO::GetInstance().InfoDic, &EventInfo::Start_Date_UTC_Time,
                      &EventInfo::End_Date_UTC_Time, GetDateTime::GetServerTime(),
                      [type](const EventInfo& info) { return info.Event_Type == type; });
}
// Of the events with local dates.
template <class Row>
const auto* GetRunningLocal(const OrderedMap<std::string, Row>& rows) {
  return FirstRunning(rows, &Row::Start_Date_Local_Time, &Row::End_Date_Local_Time,
                      GetDateTime::GetServerLocalTime());
}
}  // namespace EventDataInfoSystem

}  // namespace Tessera
