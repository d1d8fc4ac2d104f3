// What all calendars of gifts do alike: they show which gifts are taken, and close with today's.
#pragma once

#include <optional>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "events/attendance/attendance_day_slot.h"
#include "items/item_records.h"

namespace Tessera {

class AttendanceCalendar : public UIBase {
 public:
  WIDGETS(ButtonEnum, Accept_Button)
  WIDGETS(SlotContentEnum, Slot_Content_Days)

  void OnInit();
  // For who asks to see it.
  virtual void OnForceOpenUI();
  void OnCloseUI();
  void OnNewDay() { OnRefreshUI(); }
  void OnAcceptButtonClick();

  SlotList<AttendanceItemSlotUIEntity> ItemSlotUIEntityList;

 protected:
  virtual void OnRefreshUI() = 0;
  // Gives today's gift and says what it was; nothing when there is none.
  virtual std::optional<ItemList> Claim() = 0;
  // `isOpen`: the gift after the last one that was taken can be had today.
  void ShowDayStates(int lastTaken, bool isOpen);
};

}  // namespace Tessera
