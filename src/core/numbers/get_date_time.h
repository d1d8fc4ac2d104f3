// Formats dates and durations, and reads the server's clock. Stored dates always have the same format,
// whatever the device's settings are.
#pragma once

#include <string>
#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

namespace GetDateTime {

// --- The device's clock

std::string Utc();      // 2024-03-09 17:05:00
std::string Local();    // the date and time in the player's time zone
std::string Today();    // 2024-03-09
std::string Version();  // 2024030917

std::string Today(DateTime dateTime);
int GetWeekOfYear(DateTime dateTime);  // 1 to 54; weeks begin on Sunday
// Converts a stored UTC date to the player's time zone. An invalid date is reported and gives 0001-01-01
// 00:00:00.
std::string UTCStrToLocalStr(std::string_view dateTime);

// --- The server's clock

DateTime GetServerTime();
DateTime GetServerLocalTime();    // in the player's time zone
DateTime GetServerCaptureTime();  // server time as last received
std::string GetServerToday();     // 2024-03-09
std::string GetServerCaptureToday();
int GetServerTimeToYearMonthInt();                // 202403
bool IsBeforeTimeTure(DateTime compareDateTime);  // whether the date is before the server's time
bool IsAfterTimeTure(DateTime compareDateTime);

// --- Durations, in seconds

// Fills the text of `dayLangKey` with the days, hours, minutes and seconds. For less than a day, fills that
// of `hourLangKey` with the hours, minutes and seconds. A text may leave out the last values.
std::string GetSecondsToDayHms(double time, std::string_view dayLangKey, std::string_view hourLangKey);
std::string GetSecondsToDayHmsOrHms(double time);
std::string GetSecondsToDayHmOrHm(double time);
std::string GetMinutesToMs(double time);  // hours and minutes: 02:01
std::string GetSecondsToMs(double time);  // minutes and seconds: 62:05

}  // namespace GetDateTime

namespace TimeConverter {

std::string GetHMIBySeconds(double seconds);               // 01:01:01; whole days are dropped
std::string GetMinuteAndSecondsBySeconds(double seconds);  // 02:05; whole hours are dropped

}  // namespace TimeConverter

}  // namespace Tessera
