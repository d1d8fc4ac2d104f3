#include "events/attendance/month_attendance.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/played_days.h"
#include "core/numbers/get_date_time.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/item_adding.h"

namespace Tessera::EventMonthAttendanceSystem {

std::string GetCurrentEventKey() {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Month_Attendance);
  return event ? event->first : "";
}

std::vector<EventMonthAttendanceData> GetAttendanceList(std::string_view eventKey) {
  std::vector<EventMonthAttendanceData> days;
  std::ranges::copy_if(EventSTO::GetInstance().MonthAttendanceList, std::back_inserter(days),
                       [&](const auto& row) { return eventKey.starts_with(row.Event_Key); });
  return days;
}

bool IsAlreadyAttendanceGet() {
  return IsTakenToday(GetData::PlayerEventData()->MonthAttendanceClaimLastDate);
}

bool IsAttendanceEnd() {
  constexpr int kDays = 20;
  return GetData::PlayerEventData()->MonthAttendanceClaimLastDay >= kDays;
}

void OnCheckNewAttendanceEvent() {
  EventData& record = *GetData::PlayerEventData();
  std::string current = GetCurrentEventKey();
  if (current.empty() || current == record.MonthAttendanceCurrentEventKey) return;
  record.MonthAttendanceClaimLastDay = 0;
  record.MonthAttendanceCurrentEventKey = std::move(current);
}

std::optional<ItemList> OnTodayClaim() {
  OnCheckNewAttendanceEvent();  // a new event may have begun while the popup was open
  if (IsAlreadyAttendanceGet()) return {};
  EventData& record = *GetData::PlayerEventData();
  const auto days = GetAttendanceList(GetCurrentEventKey());
  const auto today =
      std::ranges::find(days, record.MonthAttendanceClaimLastDay + 1, &EventMonthAttendanceData::Day);
  if (today == days.end()) return {};
  record.MonthAttendanceClaimLastDay = today->Day;
  record.MonthAttendanceClaimLastDate = GetDateTime::GetServerToday();
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(today->Reward_Item_Pack_Key);
}

}  // namespace Tessera::EventMonthAttendanceSystem
