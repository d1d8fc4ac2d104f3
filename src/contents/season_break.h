// The weekly break between two seasons of the arena or the world boss. Players can't enter during the break.
//
//   if (SeasonBreak(arenaInfo).IsOn(GetDateTime::GetServerTime())) ...
#pragma once

#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

class SeasonBreak {
 public:
  // `info`: a table row that has the three `Season_Out_...` columns.
  template <class Info>
  explicit SeasonBreak(const Info& info)
      : weekday_(info.Season_Out_Start_Week_Type),
        time_(info.Season_Out_Start_Time),
        hours_(info.Season_Out_Duration_Hour) {}

  // Start and end of the break in the week of `now`. Weeks begin on Sunday. A break must end within its week:
  // IsOn() would ignore the part in the following week.
  DateTime Start(DateTime now) const;
  DateTime End(DateTime now) const;
  bool IsOn(DateTime now) const;

 private:
  int weekday_;            // 0 is Sunday
  std::string_view time_;  // time of day, "01:00" or "01:00:00"
  int hours_;
};

}  // namespace Tessera
