#include "core/numbers/get_date_time.h"

#include <algorithm>
#include <cstdio>
#include <ctime>
#include <vector>

#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/numbers.h"

namespace Tessera {

namespace {

DateTime Now() {
  return GameClock().DeviceTime();
}

DateTime ToLocal(DateTime utc) {
  static const DateTime epoch = DateTime::Utc({1970, 1, 1});
  const auto moment = std::time_t(SecondsBetween(epoch, utc));
  std::tm local{};
  if (!localtime_r(&moment, &local)) return utc;
  return utc.AddSeconds(double(local.tm_gmtoff));
}

// A duration split into its parts. Negative durations count as 0.
struct Duration {
  explicit Duration(double time)
      : total(ToInteger(std::max(time, 0.))),
        days(total / 86400),
        hours(total / 3600 % 24),
        minutes(total / 60 % 60),
        seconds(total % 60) {}
  int64_t total, days, hours, minutes, seconds;
};

std::string TwoDigits(int64_t value) {
  return (value < 10 ? "0" : "") + std::to_string(value);
}

std::string Joined(int64_t first, int64_t second) {
  return TwoDigits(first) + ":" + TwoDigits(second);
}

// Returns the day text with `days` and `parts` filled in. For less than a day, returns the hour text with
// only `parts`.
std::string DurationText(int64_t days, std::vector<std::string> parts, std::string_view dayLangKey,
                         std::string_view hourLangKey) {
  if (days < 1) return GetWord::Key(hourLangKey, parts);
  parts.insert(parts.begin(), std::to_string(days));
  return GetWord::Key(dayLangKey, parts);
}

}  // namespace

namespace GetDateTime {

std::string Utc() {
  return Now().ToDateTimeText();
}
std::string Local() {
  return ToLocal(Now()).ToDateTimeText();
}
std::string Today() {
  return Now().ToDateText();
}
std::string Version() {
  const DateParts now = Now().Parts();
  char text[48];
  std::snprintf(text, sizeof text, "%04d%02d%02d%02d", now.year, now.month, now.day, now.hour);
  return text;
}
int GetWeekOfYear(DateTime dateTime) {
  const DateTime newYear = DateTime::Utc({dateTime.Parts().year});
  const int dayOfYear = int(SecondsBetween(newYear, dateTime) / 86400);
  return (dayOfYear + newYear.DayOfWeek()) / 7 + 1;
}

std::string Today(DateTime dateTime) {
  return dateTime.ToDateText();
}
std::string UTCStrToLocalStr(std::string_view dateTime) {
  const std::optional<DateTime> utc = DateTime::Parse(dateTime);
  if (utc) return ToLocal(*utc).ToDateTimeText();
  CustomLog::ErrorStop("UTCStrToLocalStr Error : " + std::string(dateTime));
  return DateTime().ToDateTimeText();
}

DateTime GetServerTime() {
  return DataManager::GetInstance().ServerDateTime;
}
DateTime GetServerLocalTime() {
  return ToLocal(GetServerTime());
}
DateTime GetServerCaptureTime() {
  return DataManager::GetInstance().ServerDateTimeCapture;
}
std::string GetServerToday() {
  return GetServerTime().ToDateText();
}
std::string GetServerCaptureToday() {
  return GetServerCaptureTime().ToDateText();
}
int GetServerTimeToYearMonthInt() {
  const DateParts now = GetServerTime().Parts();
  return now.year * 100 + now.month;
}
bool IsBeforeTimeTure(DateTime compareDateTime) {
  return compareDateTime < GetServerTime();
}
bool IsAfterTimeTure(DateTime compareDateTime) {
  return compareDateTime > GetServerTime();
}

std::string GetSecondsToDayHms(double time, std::string_view dayLangKey, std::string_view hourLangKey) {
  const Duration left(time);
  return DurationText(
      left.days, {std::to_string(left.hours), std::to_string(left.minutes), std::to_string(left.seconds)},
      dayLangKey, hourLangKey);
}
std::string GetSecondsToDayHmsOrHms(double time) {
  const Duration left(time);
  return DurationText(left.days, {TwoDigits(left.hours), TwoDigits(left.minutes), TwoDigits(left.seconds)},
                      "Lang_Default_Date_Time_D_H_M", "Lang_Default_Date_Time_H_M_S");
}
std::string GetSecondsToDayHmOrHm(double time) {
  const Duration left(time);
  return DurationText(left.days, {TwoDigits(left.hours), TwoDigits(left.minutes)},
                      "Lang_Default_Date_Time_D_H_M", "Lang_Default_Date_Time_H_M");
}
std::string GetMinutesToMs(double time) {
  const Duration left(time);
  return Joined(left.total / 3600, left.minutes);
}
std::string GetSecondsToMs(double time) {
  const Duration left(time);
  return Joined(left.total / 60, left.seconds);
}

}  // namespace GetDateTime

namespace TimeConverter {

std::string GetHMIBySeconds(double seconds) {
  const Duration left(seconds);
  return Joined(left.hours, left.minutes) + ":" + TwoDigits(left.seconds);
}
std::string GetMinuteAndSecondsBySeconds(double seconds) {
  const Duration left(seconds);
  return Joined(left.minutes, left.seconds);
}

}  // namespace TimeConverter

}  // namespace Tessera
