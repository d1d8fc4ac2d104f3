#include "events/attendance/month_attendance_screen.h"

#include "account/documents/get_data.h"
#include "account/title/server_time.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "events/attendance/month_attendance.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

using namespace EventMonthAttendanceSystem;

void AttendanceUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add({this, &AttendanceUIManager::OnAcceptButtonClick});
}

void AttendanceUIManager::OnOpenUI() {
  OnCheckNewAttendanceEvent();
  if (!IsAlreadyAttendanceGet() && !IsAttendanceEnd()) OnForceOpenUI();
}

void AttendanceUIManager::OnForceOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice() || GetCurrentEventKey().empty()) return;
  closing_.Stop();
  OnRefreshUI();
  ShowScreen(*this);
}

void AttendanceUIManager::OnCloseUI() {
  closing_.Stop();
  HideScreen(*this);
}

void AttendanceUIManager::OnRefreshUI() {
  OnCheckNewAttendanceEvent();
  const std::string event = GetCurrentEventKey();
  TextUIDic[TextEnum::Set_Title].Set(
      GetWord::Key(EventSTO::GetInstance().InfoDic.Find(event)->Name_Language_Key));
  ItemSlotUIEntityList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days], GetAttendanceList(event),
      [last = GetData::PlayerEventData()->MonthAttendanceClaimLastDay](AttendanceItemSlotUIEntity& slot,
                                                                       const EventMonthAttendanceData& row) {
        slot.Show(row.Day, GetWord::Key("Lang_Attendance_UI_Days", {std::to_string(row.Day)}),
                  row.Reward_Item_Pack_Key,
                  std::to_string(ItemPackSystem::GetFirstItemAmount(row.Reward_Item_Pack_Key)));
        slot.SetState(row.Day <= last, row.Day == last + 1 && !IsAlreadyAttendanceGet());
      });
}

void AttendanceUIManager::OnAcceptButtonClick() {
  const std::optional<ItemList> reward = OnTodayClaim();
  if (!reward) return OnCloseUI();
  Alert::ItemGet::ToastList(*reward);
  const size_t day = size_t(GetData::PlayerEventData()->MonthAttendanceClaimLastDay);
  RestartRoutine(closing_, ItemSlotUIEntityList[day - 1].StampThen({this, &AttendanceUIManager::OnCloseUI}),
                 this);
}

}  // namespace Tessera
