#include "events/attendance/rotation_attendance_screen.h"

#include "account/documents/get_data.h"
#include "account/title/server_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "events/attendance/rotation_attendance.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

namespace {

std::string CountText(std::string_view packKey) {
  const double amount = double(ItemPackSystem::GetFirstItemAmount(packKey));
  return ItemPackSystem::GetFirstItemKey(packKey) == "Item_Diamond" ? NumberSystem::Grouped(amount)
                                                                    : GetWord::ShortNumber(amount);
}

}  // namespace

void RotationAttendanceUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add(
      {this, &RotationAttendanceUIManager::OnAcceptButtonClick});
  AttendanceItemSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Days], EventSTO::GetInstance().RotationAttendanceList,
      [](AttendanceItemSlotUIEntity& slot, const EventRotationAttendanceRowData& row) {
        slot.Show(row.Day, GetWord::Key("Lang_Rotation_Attendance_UI_N_Day", {std::to_string(row.Day)}),
                  row.Reward_Item_Pack_Key, CountText(row.Reward_Item_Pack_Key));
      });
}

void RotationAttendanceUIManager::OnOpenUI() {
  using namespace RotationAttendanceCheckSystem;
  if (TimerCompareSystem::IsClockOffAndNotice() || !IsPlayingEvent() || !IsPossibleClaimTodayReward()) return;
  RotationAttendanceNewDaySystem::OnCheckNewDay();
  OnForceOpenUI();
}

void RotationAttendanceUIManager::OnForceOpenUI() {
  closing_.Stop();
  OnRefreshUI();
  ShowScreen(*this);
}

void RotationAttendanceUIManager::OnCloseUI() {
  closing_.Stop();
  HideScreen(*this);
}

void RotationAttendanceUIManager::OnRefreshUI() {
  const int last = GetData::PlayerEventData()->RotationAttendanceLastClaimDay;
  const bool isOpen = RotationAttendanceCheckSystem::IsPossibleClaimTodayReward();
  TextUIDic[TextEnum::Set_Lang_Rotation_Attendance_UI_Accept].Set(
      GetWord::Key(isOpen ? "Lang_Rotation_Attendance_UI_Accept" : "Lang_Attendance_UI_Tomorrow"));
  for (size_t i = 0; i < AttendanceItemSlotList.Count(); ++i) {
    AttendanceItemSlotUIEntity& slot = AttendanceItemSlotList[i];
    slot.SetState(slot.DayKey <= last, isOpen && slot.DayKey == last + 1);
  }
}

void RotationAttendanceUIManager::OnAcceptButtonClick() {
  using namespace RotationAttendanceCheckSystem;
  std::optional<ItemList> reward;
  if (IsPlayingEvent() && IsPossibleClaimTodayReward())
    reward = RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
  if (!reward) return OnCloseUI();
  Alert::ItemGet::ToastList(*reward);
  const size_t day = size_t(GetData::PlayerEventData()->RotationAttendanceLastClaimDay);
  RestartRoutine(closing_,
                 AttendanceItemSlotList[day - 1].StampThen({this, &RotationAttendanceUIManager::OnCloseUI}),
                 this);
}

}  // namespace Tessera
