#include "events/attendance/attendance_calendar.h"

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

void AttendanceCalendar::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add({this, &AttendanceCalendar::OnAcceptButtonClick});
}

void AttendanceCalendar::OnForceOpenUI() {
  closing_.Stop();
  OnRefreshUI();
  ShowScreen(*this);
}

void AttendanceCalendar::OnCloseUI() {
  closing_.Stop();
  HideScreen(*this);
}

void AttendanceCalendar::ShowDayStates(bool isOpen) {
  const int last = LastClaimedDay();
  for (size_t i = 0; i < ItemSlotUIEntityList.Count(); ++i) {
    AttendanceItemSlotUIEntity& slot = ItemSlotUIEntityList[i];
    slot.SetState(slot.DayKey <= last, isOpen && slot.DayKey == last + 1);
  }
}

void AttendanceCalendar::OnAcceptButtonClick() {
  const std::optional<ItemList> reward = Claim();
  if (!reward) return OnCloseUI();
  Alert::ItemGet::ToastList(*reward);
  const size_t place = size_t(LastClaimedDay() - 1);
  if (place >= ItemSlotUIEntityList.Count()) return OnCloseUI();  // more gifts than places
  RestartRoutine(closing_, ItemSlotUIEntityList[place].StampThen({this, &AttendanceCalendar::OnCloseUI}),
                 this);
}

}  // namespace Tessera
