#include "engine/date_time.h"

#include <algorithm>
#include <chrono>
#include <cstdio>

#include "engine/numbers.h"

namespace Tessera {

namespace {

using std::chrono::sys_days;
constexpr sys_days kFirstDay =
    std::chrono::year_month_day(std::chrono::year(1), std::chrono::month(1), std::chrono::day(1));
constexpr int64_t kTicksPerDay = 86400 * DateTime::kTicksPerSecond;
constexpr int64_t kLastTick = 3652059 * kTicksPerDay - 1;  // end of the year 9999

// Removes `digits` digits from the front of the text and returns their value, or -1 if there are fewer.
int TakeNumber(std::string_view& text, int digits) {
  if (int(text.size()) < digits) return -1;
  int value = 0;
  for (int i = 0; i < digits; ++i) {
    if (text[i] < '0' || text[i] > '9') return -1;
    value = value * 10 + (text[i] - '0');
  }
  text.remove_prefix(digits);
  return value;
}

bool TakeSign(std::string_view& text, std::string_view signs) {
  if (text.empty() || signs.find(text[0]) == std::string_view::npos) return false;
  text.remove_prefix(1);
  return true;
}

}  // namespace

DateTime DateTime::Utc(DateParts parts) {
  const std::chrono::year_month_day date{std::chrono::year(parts.year),
                                         std::chrono::month(unsigned(parts.month)),
                                         std::chrono::day(unsigned(parts.day))};
  const int64_t days = (sys_days(date) - kFirstDay).count();
  const int64_t seconds = (days * 24 + parts.hour) * 3600 + parts.minute * 60 + parts.second;
  return DateTime(seconds * kTicksPerSecond, true);
}

DateTime DateTime::DeviceNow() {
  const auto sinceEpoch = std::chrono::system_clock::now().time_since_epoch();
  const int64_t ticks = std::chrono::duration_cast<std::chrono::nanoseconds>(sinceEpoch).count() / 100;
  return DateTime((sys_days() - kFirstDay).count() * kTicksPerDay + ticks, true);
}

std::optional<DateTime> DateTime::Parse(std::string_view text) {
  DateParts parts;
  parts.year = TakeNumber(text, 4);
  if (!TakeSign(text, "-")) return std::nullopt;
  parts.month = TakeNumber(text, 2);
  if (!TakeSign(text, "-")) return std::nullopt;
  parts.day = TakeNumber(text, 2);
  const std::chrono::year_month_day date{std::chrono::year(parts.year),
                                         std::chrono::month(unsigned(parts.month)),
                                         std::chrono::day(unsigned(parts.day))};
  if (parts.year < 1 || !date.ok()) return std::nullopt;

  int64_t fraction = 0;
  bool isUtc = false;
  if (!text.empty()) {
    if (!TakeSign(text, "T ")) return std::nullopt;
    parts.hour = TakeNumber(text, 2);
    if (!TakeSign(text, ":")) return std::nullopt;
    parts.minute = TakeNumber(text, 2);
    if (!TakeSign(text, ":")) return std::nullopt;
    parts.second = TakeNumber(text, 2);
    if (parts.hour < 0 || parts.hour > 23 || parts.minute < 0 || parts.minute > 59 || parts.second < 0 ||
        parts.second > 59)
      return std::nullopt;
    if (TakeSign(text, ".")) {
      int64_t weight = kTicksPerSecond;
      while (!text.empty() && text[0] >= '0' && text[0] <= '9') {
        weight /= 10;
        fraction += (text[0] - '0') * weight;
        text.remove_prefix(1);
      }
    }
    isUtc = TakeSign(text, "Z");
    if (!text.empty()) return std::nullopt;
  }
  return DateTime(Utc(parts).ticks_ + fraction, isUtc);
}

DateParts DateTime::Parts() const {
  const std::chrono::year_month_day date(kFirstDay + std::chrono::days(ticks_ / kTicksPerDay));
  const int seconds = int(ticks_ % kTicksPerDay / kTicksPerSecond);
  return {int(date.year()), int(unsigned(date.month())), int(unsigned(date.day())),
          seconds / 3600,   seconds / 60 % 60,           seconds % 60};
}

std::string DateTime::ToDateText() const {
  return ToDateTimeText().substr(0, 10);
}

std::string DateTime::ToDateTimeText() const {
  const DateParts parts = Parts();
  char text[48];
  std::snprintf(text, sizeof text, "%04d-%02d-%02d %02d:%02d:%02d", parts.year, parts.month, parts.day,
                parts.hour, parts.minute, parts.second);
  return text;
}

std::string DateTime::ToIso() const {
  std::string text = ToDateTimeText();
  text[10] = 'T';
  if (const int64_t fraction = ticks_ % kTicksPerSecond) {
    char digits[16];
    std::snprintf(digits, sizeof digits, ".%07d", int(fraction));
    text += digits;
    while (text.back() == '0') text.pop_back();
  }
  if (isUtc_) text += 'Z';
  return text;
}

DateTime DateTime::AddSeconds(double seconds) const {
  const int64_t ticks = Plus(ticks_, ToInteger(std::round(seconds * double(kTicksPerSecond))));
  return DateTime(std::clamp<int64_t>(ticks, 0, kLastTick), isUtc_);
}

}  // namespace Tessera
