// The calendar of the seven-day attendance: its gifts, and the button that takes today's gift.
#pragma once

#include <string_view>

#include "events/attendance/attendance_calendar.h"

namespace Tessera {

class AttendanceSevenDayUIManager : public AttendanceCalendar {
 public:
  static constexpr std::string_view kLayout = "AttendanceSevenDayUI";
  WIDGETS(TextEnum, Set_Lang_Attendance_UI_Title, Set_Lang_Attendance_UI_Accept)

  void OnInit();
  void OnOpenUI();

 private:
  void OnRefreshUI() override;
  std::optional<ItemList> Claim() override;
};

}  // namespace Tessera
