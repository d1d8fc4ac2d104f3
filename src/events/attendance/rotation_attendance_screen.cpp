#include "events/attendance/rotation_attendance_screen.h"

#include "account/documents/get_data.h"
#include "account/title/server_time.h"
#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "events/attendance/rotation_attendance.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "items/item_packs.h"

namespace Tessera {

using namespace RotationAttendanceCheckSystem;

namespace {

std::string CountText(std::string_view packKey) {
  const double amount = double(ItemPackSystem::GetFirstItemAmount(packKey));
  return ItemPackSystem::GetFirstItemKey(packKey) == "Item_Diamond" ? NumberSystem::Grouped(amount)
                                                                    : GetWord::ShortNumber(amount);
}

}  // namespace

void RotationAttendanceUIManager::OnInit() {
  AttendanceCalendar::OnInit();
  ItemSlotUIEntityList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days], EventSTO::GetInstance().RotationAttendanceList,
      [](AttendanceItemSlotUIEntity& slot, const EventRotationAttendanceRowData& row) {
        slot.Show(row.Day, GetWord::Key("Lang_Rotation_Attendance_UI_N_Day", {std::to_string(row.Day)}),
                  row.Reward_Item_Pack_Key, CountText(row.Reward_Item_Pack_Key));
      });
}

void RotationAttendanceUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice() || !IsPlayingEvent() || !IsPossibleClaimTodayReward()) return;
  RotationAttendanceNewDaySystem::OnCheckNewDay();
  OnForceOpenUI();
}

void RotationAttendanceUIManager::OnRefreshUI() {
  ShowDayStates(GetData::PlayerEventData()->RotationAttendanceLastClaimDay, IsPossibleClaimTodayReward());
}

std::optional<ItemList> RotationAttendanceUIManager::Claim() {
  if (!IsPlayingEvent() || !IsPossibleClaimTodayReward()) return {};
  return RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
}

}  // namespace Tessera
