#include "contents/season_break.h"

#include <string>

#include "core/data/custom_log.h"

namespace Tessera {

DateTime SeasonBreak::Start(DateTime now) const {
  const std::string day = now.AddDays(weekday_ - now.DayOfWeek()).ToDateText();
  const bool hasSeconds = time_.size() > 5;
  const auto start = DateTime::Parse(day + " " + std::string(time_) + (hasSeconds ? "" : ":00"));
  if (!start) CustomLog::ErrorStop("A season's break begins at no time of day");
  return start.value_or(DateTime());
}

DateTime SeasonBreak::End(DateTime now) const {
  return Start(now).AddSeconds(hours_ * 3600.);
}

bool SeasonBreak::IsOn(DateTime now) const {
  return Start(now) <= now && now < End(now);
}

}  // namespace Tessera
