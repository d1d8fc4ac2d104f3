// The seven gifts, and the button that takes today's.
#pragma once

#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "events/attendance/attendance_day_slot.h"

namespace Tessera {

class AttendanceSevenDayUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendanceSevenDayUI";
  WIDGETS(ButtonEnum, Accept_Button)
  WIDGETS(TextEnum, Set_Lang_Attendance_UI_Title, Set_Lang_Attendance_UI_Accept)
  WIDGETS(SlotContentEnum, Slot_Content_Days)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnAcceptButtonClick();

  SlotList<AttendanceItemSlotUIEntity> ItemSlotUIEntityList;

 private:
  void OnRefresh();

  RoutineHandle closing_;
};

}  // namespace Tessera
