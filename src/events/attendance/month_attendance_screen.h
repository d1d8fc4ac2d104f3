// The calendar of a month with its twenty gifts: opens by itself on each new day, after that of the round.
#pragma once

#include <string_view>

#include "events/attendance/attendance_calendar.h"

namespace Tessera {

class AttendanceUIManager : public AttendanceCalendar {
 public:
  static constexpr std::string_view kLayout = "AttendanceUI";
  WIDGETS(TextEnum, Set_Title, Set_Lang_Attendance_UI_Accept)

  // Only when there is something to take.
  void OnOpenUI();
  // Only while a month has gifts.
  void OnForceOpenUI() override;

 private:
  void OnRefreshUI() override;
  std::optional<ItemList> Claim() override;
};

}  // namespace Tessera
