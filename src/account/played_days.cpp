#include "account/played_days.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/numbers/get_date_time.h"

namespace Tessera {

namespace {

// Returns the recorded days. A date after today means that the clock was wrong then or is wrong now.
std::vector<std::string>& Days() {
  auto& days = GetData::PlayerTitleData()->NewDayList;
  return days ? *days : days.emplace();
}

}  // namespace

bool TimerNewDayRecordSystem::IsNewDay() {
  const std::vector<std::string>& days = Days();
  const std::string today = GetDateTime::GetServerCaptureToday(), &before = GetData::Player()->TodayDate;
  if (days.empty()) return true;
  if (today == before || today == days.back()) return false;
  if (today > before) return true;
  // The clock has gone back. This date begins a new day only if it isn't recorded yet, but an earlier one is.
  // A date before all recorded ones probably means that the clock is wrong now.
  return std::ranges::find(days, today) == days.end() && std::ranges::min(days) < today;
}

void TimerNewDayRecordSystem::OnAddNewDay(const std::string& currentDateTime) {
  constexpr size_t kMaxDays = 30, kDaysKept = 20;
  std::vector<std::string>& days = Days();
  // If the date has moved forward, forget recorded dates that aren't past yet. Otherwise rewards claimed on
  // later dates would count as claimed today until those dates come.
  if (currentDateTime > GetData::Player()->TodayDate)
    std::erase_if(days, [&](const std::string& day) { return day >= currentDateTime; });
  if (days.size() > kMaxDays) days.erase(days.begin(), days.end() - kDaysKept);
  days.push_back(currentDateTime);
}

void TimerNewDayRecordSystem::OnClockCorrected() {
  std::vector<std::string>& days = Days();
  const std::string today = GetDateTime::GetServerCaptureToday();
  // If the last day in the list began while the clock was ahead, swap it with today. Its date then begins a
  // new day again when it really comes.
  if (days.size() > 1 && days[days.size() - 2] == today) std::swap(days[days.size() - 2], days.back());
  GetData::Player()->TodayDate = today;
}

bool IsTakenToday(std::string_view lastDay) {
  const std::string today = GetDateTime::GetServerToday();
  if (lastDay <= today) return lastDay == today;
  return std::ranges::any_of(Days(), [&](const std::string& day) { return day > today; });
}

bool IsTakenToday(DateTime last) {
  return IsTakenToday(last.ToDateText());
}

bool IsLongPast(std::string_view date) {
  constexpr size_t kWeek = 7;
  const std::vector<std::string>& days = Days();
  return days.size() > kWeek && date < days[days.size() - 1 - kWeek];
}

}  // namespace Tessera
