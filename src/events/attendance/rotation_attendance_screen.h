// The calendar of the daily gifts. If there is a gift to take, it opens by itself when play or a new day
// begins.
#pragma once

#include <string_view>

#include "events/attendance/attendance_calendar.h"

namespace Tessera {

class RotationAttendanceUIManager : public AttendanceCalendar {
 public:
  static constexpr std::string_view kLayout = "RotationAttendanceUI";
  WIDGETS(TextEnum, Set_Lang_Rotation_Attendance_UI_Title, Set_Lang_Rotation_Attendance_UI_Accept)

  void OnInit();
  // Opens only if there is a gift to take.
  void OnOpenUI();

 private:
  void OnRefreshUI() override;
  std::optional<ItemList> Claim() override;
};

}  // namespace Tessera
