#include "events/attendance/seven_day_attendance_screen.h"

#include <ranges>

#include "account/title/server_time.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "events/attendance/seven_day_attendance.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

using namespace EventAttendanceSevenDaySystem;

void AttendanceSevenDayUIManager::OnInit() {
  TextUIDic[TextEnum::Set_Lang_Attendance_UI_Title].Set(GetWord::Key("Lang_Attendance_Seven_Day_UI_Title"));
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add(
      {this, &AttendanceSevenDayUIManager::OnAcceptButtonClick});
}

void AttendanceSevenDayUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  if (!IsPlayingEvent()) return Alert::FlowNotice::Key("Lang_Attendance_Seven_Day_UI_Noting_Event");
  closing_.Stop();
  OnRefresh();
  ShowScreen(*this);
}

void AttendanceSevenDayUIManager::OnCloseUI() {
  closing_.Stop();
  HideScreen(*this);
}

void AttendanceSevenDayUIManager::OnRefresh() {
  constexpr int kShown = 7;
  TextUIDic[TextEnum::Set_Lang_Attendance_UI_Accept].Set(
      GetWord::Key(IsRemainTodayClaimReward() ? "Lang_Attendance_UI_Accept" : "Lang_Attendance_UI_Tomorrow"));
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

void AttendanceSevenDayUIManager::OnAcceptButtonClick() {
  const size_t place = size_t(GetNextClaimDay(GetCurrentEventKey()) - 1);
  const std::optional<ItemList> reward = OnTodayClaimAndClear();
  if (!reward) return OnCloseUI();
  Alert::ItemGet::ToastList(*reward);
  if (place >= ItemSlotUIEntityList.Count()) return OnCloseUI();
  RestartRoutine(
      closing_, ItemSlotUIEntityList[place].StampThen({this, &AttendanceSevenDayUIManager::OnCloseUI}), this);
}

}  // namespace Tessera
