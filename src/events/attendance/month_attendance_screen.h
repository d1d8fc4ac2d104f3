// The calendar of a month with its twenty gifts.
#pragma once

#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "events/attendance/attendance_day_slot.h"

namespace Tessera {

class AttendanceUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendanceUI";
  WIDGETS(ButtonEnum, Accept_Button)
  WIDGETS(TextEnum, Set_Title, Set_Lang_Attendance_UI_Accept)
  WIDGETS(SlotContentEnum, Slot_Content_Days)

  void OnInit();
  // Only when there is something to take.
  void OnOpenUI();
  // For who asks to see it.
  void OnForceOpenUI();
  void OnCloseUI();
  void OnAcceptButtonClick();

  SlotList<AttendanceItemSlotUIEntity> ItemSlotUIEntityList;

 private:
  void OnRefreshUI();

  RoutineHandle closing_;
};

}  // namespace Tessera
