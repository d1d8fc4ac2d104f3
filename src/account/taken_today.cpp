#include "account/taken_today.h"

#include <algorithm>
#include <string>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/numbers/get_date_time.h"

namespace Tessera {

bool IsTakenToday(std::string_view lastDay) {
  const std::string today = GetDateTime::GetServerToday();
  if (lastDay <= today) return lastDay == today;
  // The days that were played are kept until the one after, also those ahead.
  const auto& days = GetData::PlayerTitleData()->NewDayList;
  return days && std::ranges::any_of(*days, [&](const std::string& day) { return day > today; });
}

bool IsTakenToday(DateTime last) {
  return IsTakenToday(last.ToDateText());
}

}  // namespace Tessera
