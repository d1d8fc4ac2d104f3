#include "events/attendance/seven_day_attendance.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/played_days.h"
#include "core/numbers/get_date_time.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/item_adding.h"

namespace Tessera::EventAttendanceSevenDaySystem {

namespace {

// The server dates on which the player took a gift, in order. nullptr if he has taken none.
std::vector<std::string>* Claims(std::string_view eventKey) {
  return GetData::PlayerEventData()->SevenDayClaimDic.Find(eventKey);
}

}  // namespace

std::string GetCurrentEventKey() {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Seven_Day_Attendance);
  return event ? event->first : "";
}

bool IsPlayingEvent() {
  return !GetCurrentEventKey().empty();
}

std::vector<EventSevenDayAttendanceRowData> GetEventDataSortList(std::string_view eventKey) {
  std::vector<EventSevenDayAttendanceRowData> days;
  std::ranges::copy_if(EventSTO::GetInstance().SevenDayAttendanceList, std::back_inserter(days),
                       [&](const auto& row) { return eventKey.starts_with(row.Event_Key); });
  std::ranges::stable_sort(days, {}, &EventSevenDayAttendanceRowData::Day);
  return days;
}

int GetMaxDay(std::string_view eventKey) {
  const auto days = GetEventDataSortList(eventKey);
  return days.empty() ? 0 : days.back().Day;
}

int GetNextClaimDay(std::string_view eventKey) {
  const auto* claims = Claims(eventKey);
  return claims ? int(claims->size()) + 1 : 1;
}

bool IsClaimed(std::string_view eventKey, int day) {
  return day < GetNextClaimDay(eventKey);
}

bool IsCurrentDay(std::string_view eventKey, int day) {
  return day == GetNextClaimDay(eventKey) && IsRemainTodayClaimReward();
}

bool IsRemainTodayClaimReward() {
  if (IsAllClearClaim()) return false;
  auto* claims = Claims(GetCurrentEventKey());
  return !claims || claims->empty() || !IsTakenToday(claims->back());
}

bool IsAllClearClaim() {
  const std::string event = GetCurrentEventKey();
  return event.empty() || GetNextClaimDay(event) > GetMaxDay(event);
}

std::optional<ItemList> OnTodayClaimAndClear() {
  if (!IsRemainTodayClaimReward()) return {};
  const std::string event = GetCurrentEventKey();
  const auto days = GetEventDataSortList(event);
  const auto today = std::ranges::find(days, GetNextClaimDay(event), &EventSevenDayAttendanceRowData::Day);
  if (today == days.end()) return {};
  GetData::PlayerEventData()->SevenDayClaimDic[event].push_back(GetDateTime::GetServerToday());
  return ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(today->Reward_Item_Pack_Key);
}

}  // namespace Tessera::EventAttendanceSevenDaySystem
