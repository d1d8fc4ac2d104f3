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
  OnRefreshUI();
  // Makes the button ignore accidental taps: the calendar may open by itself, just when the player taps.
  ButtonUIDic[ButtonEnum::Accept_Button].MarkActionChanged();
  ShowScreen(*this);
}

void AttendanceCalendar::OnCloseUI() {
  HideScreen(*this);
}

void AttendanceCalendar::ShowDayStates(int lastTaken, bool isOpen) {
  for (size_t i = 0; i < ItemSlotUIEntityList.Count(); ++i) {
    AttendanceItemSlotUIEntity& slot = ItemSlotUIEntityList[i];
    slot.SetState(slot.DayKey <= lastTaken, isOpen && slot.DayKey == lastTaken + 1);
  }
}

void AttendanceCalendar::OnAcceptButtonClick() {
  if (const std::optional<ItemList> reward = Claim()) Alert::ItemGet::ToastList(*reward);
  OnCloseUI();
}

}  // namespace Tessera
