#include "events/attendance/seven_day_attendance_screen.h"

#include <ranges>

#include "account/title/server_time.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "events/attendance/seven_day_attendance.h"
#include "items/item_packs.h"

namespace Tessera {

using namespace EventAttendanceSevenDaySystem;

void AttendanceSevenDayUIManager::OnInit() {
  // Doesn't call AttendanceCalendar::OnInit(), because that would look for a text with the title label's
  // name, and there is none.
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add(
      {this, &AttendanceSevenDayUIManager::OnAcceptButtonClick});
  TextUIDic[TextEnum::Set_Lang_Attendance_UI_Title].Set(GetWord::Key("Lang_Attendance_Seven_Day_UI_Title"));
  TextUIDic[TextEnum::Set_Lang_Attendance_UI_Accept].Set(GetWord::Key("Lang_Attendance_UI_Accept"));
}

void AttendanceSevenDayUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  if (!IsPlayingEvent()) return Alert::FlowNotice::Key("Lang_Attendance_Seven_Day_UI_Noting_Event");
  OnForceOpenUI();
}

void AttendanceSevenDayUIManager::OnRefreshUI() {
  constexpr int kShown = 7;
  if (!IsPlayingEvent()) return OnCloseUI();  // the event ended while the popup was open
  const auto days = GetEventDataSortList(GetCurrentEventKey());
  ItemSlotUIEntityList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days], days | std::views::take(kShown),
      [event = GetCurrentEventKey()](AttendanceItemSlotUIEntity& slot,
                                     const EventSevenDayAttendanceRowData& row) {
        slot.Show(row.Day, GetWord::Key("Lang_Attendance_UI_Days", {std::to_string(row.Day)}),
                  row.Reward_Item_Pack_Key,
                  std::to_string(ItemPackSystem::GetFirstItemAmount(row.Reward_Item_Pack_Key)));
        slot.SetState(IsClaimed(event, row.Day), IsCurrentDay(event, row.Day));
      });
}

std::optional<ItemList> AttendanceSevenDayUIManager::Claim() {
  return OnTodayClaimAndClear();
}

}  // namespace Tessera
