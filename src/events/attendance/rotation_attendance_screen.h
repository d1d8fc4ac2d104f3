// The gifts of the round: opens by itself on each new day, and from the menu.
#pragma once

#include <string_view>

#include "events/attendance/attendance_calendar.h"

namespace Tessera {

class RotationAttendanceUIManager : public AttendanceCalendar {
 public:
  static constexpr std::string_view kLayout = "RotationAttendanceUI";
  WIDGETS(TextEnum, Set_Lang_Rotation_Attendance_UI_Title, Set_Lang_Rotation_Attendance_UI_Accept)

  void OnInit();
  // Only when there is something to take.
  void OnOpenUI();

 private:
  void OnRefreshUI() override;
  std::optional<ItemList> Claim() override;
};

}  // namespace Tessera
