// Base class of the gift calendars. They show which gifts are taken. Their button takes today's gift and
// closes the calendar.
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
  // Opens the calendar even if there is no gift to take.
  virtual void OnForceOpenUI();
  void OnCloseUI();
  void OnNewDay() { OnRefreshUI(); }
  void OnAcceptButtonClick();

  SlotList<AttendanceItemSlotUIEntity> ItemSlotUIEntityList;

 protected:
  virtual void OnRefreshUI() = 0;
  // Gives today's gift and returns it. Returns nothing if there is none.
  virtual std::optional<ItemList> Claim() = 0;
  // `isOpen`: whether the next gift can be taken today.
  void ShowDayStates(int lastTaken, bool isOpen);
};

}  // namespace Tessera
