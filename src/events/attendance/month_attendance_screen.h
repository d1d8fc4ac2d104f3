// The monthly calendar of twenty gifts. If there is a gift to take, it opens by itself once the calendar of
// the daily gifts is closed.
#pragma once

#include <string_view>

#include "events/attendance/attendance_calendar.h"

namespace Tessera {

class AttendanceUIManager : public AttendanceCalendar {
 public:
  static constexpr std::string_view kLayout = "AttendanceUI";
  WIDGETS(TextEnum, Set_Title, Set_Lang_Attendance_UI_Accept)

  // Opens only if there is a gift to take.
  void OnOpenUI();
  // Opens only if an event is running.
  void OnForceOpenUI() override;

 private:
  void OnRefreshUI() override;
  std::optional<ItemList> Claim() override;
};

}  // namespace Tessera
