#include "events/attendance/rotation_attendance.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/played_days.h"
#include "account/save_load_manager.h"
#include "core/numbers/get_date_time.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/item_adding.h"
#include "items/item_packs.h"

namespace Tessera {

namespace {

const auto& Days() {
  return EventSTO::GetInstance().RotationAttendanceList;
}

}  // namespace

bool RotationAttendanceCheckSystem::IsPlayingEvent() {
  return EventDataInfoSystem::GetRunning(EventEnum::Rotation_Attendance);
}

bool RotationAttendanceCheckSystem::IsPossibleClaimTodayReward() {
  return !IsTakenToday(GetData::PlayerEventData()->RotationAttendanceLastClaimDate);
}

std::optional<ItemList> RotationAttendanceClaimSystem::GetDayRewardList(int day) {
  const auto row = std::ranges::find(Days(), day, &EventRotationAttendanceRowData::Day);
  if (row == Days().end()) return {};
  return ItemPackSystem::GetItemPackList(row->Reward_Item_Pack_Key);
}

std::optional<ItemList> RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress() {
  EventData& record = *GetData::PlayerEventData();
  const std::optional<ItemList> reward = GetDayRewardList(record.RotationAttendanceLastClaimDay + 1);
  if (!reward) return {};
  ++record.RotationAttendanceLastClaimDay;
  record.RotationAttendanceLastClaimDate = GetDateTime::GetServerTime();
  ItemToInventorySystem::OnAddItemListToInventory(*reward);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return reward;
}

void RotationAttendanceNewDaySystem::OnCheckNewDay() {
  int& last = GetData::PlayerEventData()->RotationAttendanceLastClaimDay;
  if (std::ranges::none_of(Days(), [&](const auto& row) { return row.Day > last; })) last = 0;
}

}  // namespace Tessera
