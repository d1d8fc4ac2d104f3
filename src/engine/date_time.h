// A calendar date and time of day in steps of 100 nanoseconds, from year 1 on. The zero value stands for "not
// set".
#pragma once

#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace Tessera {

struct DateParts {
  int year = 1, month = 1, day = 1, hour = 0, minute = 0, second = 0;
};

class DateTime {
 public:
  static constexpr int64_t kTicksPerSecond = 10'000'000;

  constexpr DateTime() = default;
  static DateTime Utc(DateParts parts);
  // The time of the device's clock, in UTC.
  static DateTime DeviceNow();
  // Reads "yyyy-MM-dd", or "yyyy-MM-dd HH:mm:ss" with a space or a "T" between date and time. A fraction and
  // a "Z" may follow the time.
  static std::optional<DateTime> Parse(std::string_view text);

  constexpr int64_t Ticks() const { return ticks_; }
  constexpr bool IsSet() const { return ticks_ != 0; }
  DateParts Parts() const;
  int DayOfWeek() const { return int((ticks_ / kTicksPerSecond / 86400 + 1) % 7); }  // 0 is Sunday

  // ISO 8601, with a fraction only if there is one, and with "Z" only if the value is known to be UTC.
  std::string ToIso() const;
  std::string ToDateText() const;      // yyyy-MM-dd
  std::string ToDateTimeText() const;  // yyyy-MM-dd HH:mm:ss

  // The result is limited to the years 1 to 9999.
  DateTime AddSeconds(double seconds) const;
  DateTime AddDays(double days) const { return AddSeconds(days * 86400); }

  friend constexpr bool operator==(DateTime a, DateTime b) { return a.ticks_ == b.ticks_; }
  friend constexpr auto operator<=>(DateTime a, DateTime b) { return a.ticks_ <=> b.ticks_; }

 private:
  constexpr DateTime(int64_t ticks, bool isUtc) : ticks_(ticks), isUtc_(isUtc) {}
  int64_t ticks_ = 0;
  bool isUtc_ = false;
};

// Seconds from `from` to `to`; negative when `to` is earlier.
inline double SecondsBetween(DateTime from, DateTime to) {
  return double(to.Ticks() - from.Ticks()) / DateTime::kTicksPerSecond;
}

}  // namespace Tessera
