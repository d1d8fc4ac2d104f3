#include "events/attendance/month_attendance_screen.h"

#include "account/documents/get_data.h"
#include "account/title/server_time.h"
#include "core/text/get_word.h"
#include "events/attendance/month_attendance.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "items/item_packs.h"

namespace Tessera {

using namespace EventMonthAttendanceSystem;

void AttendanceUIManager::OnOpenUI() {
  if (GetCurrentEventKey().empty() || TimerCompareSystem::IsClockOffAndNotice()) return;
  OnCheckNewAttendanceEvent();
  if (!IsAlreadyAttendanceGet() && !IsAttendanceEnd()) OnForceOpenUI();
}

void AttendanceUIManager::OnForceOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice() || GetCurrentEventKey().empty()) return;
  AttendanceCalendar::OnForceOpenUI();
}

void AttendanceUIManager::OnRefreshUI() {
  OnCheckNewAttendanceEvent();
  const std::string event = GetCurrentEventKey();
  if (event.empty()) return OnCloseUI();  // the event ended while the popup was open
  TextUIDic[TextEnum::Set_Title].Set(
      GetWord::Key(EventSTO::GetInstance().InfoDic.Find(event)->Name_Language_Key));
  ItemSlotUIEntityList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days], GetAttendanceList(event),
      [](AttendanceItemSlotUIEntity& slot, const EventMonthAttendanceData& row) {
        slot.Show(row.Day, GetWord::Key("Lang_Attendance_UI_Days", {std::to_string(row.Day)}),
                  row.Reward_Item_Pack_Key,
                  std::to_string(ItemPackSystem::GetFirstItemAmount(row.Reward_Item_Pack_Key)));
      });
  ShowDayStates(GetData::PlayerEventData()->MonthAttendanceClaimLastDay, !IsAlreadyAttendanceGet());
}

std::optional<ItemList> AttendanceUIManager::Claim() {
  return OnTodayClaim();
}

}  // namespace Tessera
