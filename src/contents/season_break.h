// The hours of each week in which a season is over and the next one hasn't begun: in them the back end starts
// its boards anew, and nobody plays.
//
//   if (SeasonBreak(arenaInfo).IsOn(GetDateTime::GetServerTime())) ...
#pragma once

#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

class SeasonBreak {
 public:
  // Of a content's row, whose columns all have the same names.
  template <class Info>
  explicit SeasonBreak(const Info& info)
      : weekday_(info.Season_Out_Start_Week_Type),
        time_(info.Season_Out_Start_Time),
        hours_(info.Season_Out_Duration_Hour) {}

  // The break of the week in which `now` lies. Weeks begin on Sunday; a break must end with its week.
  DateTime Start(DateTime now) const;
  DateTime End(DateTime now) const;
  bool IsOn(DateTime now) const;

 private:
  int weekday_;            // 0 is Sunday
  std::string_view time_;  // of day: "01:00" or "01:00:00"
  int hours_;
};

}  // namespace Tessera
