// Dates and durations as texts, and the questions about the server's clock. Stored dates always have the same
// fixed form, whatever the device is set to.
#pragma once

#include <string>
#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

namespace GetDateTime {

// --- The device's clock

std::string Utc();      // 2024-03-09 17:05:00
std::string Local();    // the same in the player's time zone
std::string Today();    // 2024-03-09
std::string Version();  // 2024030917

std::string Today(DateTime dateTime);
int GetWeekOfYear(DateTime dateTime);  // 1 to 54; weeks begin on Sunday
// A stored UTC date in the player's time zone. A text that is no date is reported and gives the first day.
std::string UTCStrToLocalStr(std::string_view dateTime);

// --- The server's clock

DateTime GetServerTime();
DateTime GetServerLocalTime();    // in the player's time zone
DateTime GetServerCaptureTime();  // as it was last received
std::string GetServerToday();     // the day that daily limits go by
std::string GetServerCaptureToday();
int GetServerTimeToYearMonthInt();                // 202403
bool IsBeforeTimeTure(DateTime compareDateTime);  // lies before the server's time
bool IsAfterTimeTure(DateTime compareDateTime);

// --- Durations, in seconds

// The day text gets days, hours, minutes and seconds, the hour text the last three.
std::string GetSecondsToDayHms(double time, std::string_view dayLangKey, std::string_view hourLangKey);
std::string GetSecondsToDayHmsOrHms(double time);
std::string GetSecondsToDayHmOrHm(double time);
std::string GetMinutesToMs(double time);  // hours and minutes: 02:01
std::string GetSecondsToMs(double time);  // minutes and seconds: 62:05

}  // namespace GetDateTime

namespace TimeConverter {

std::string GetHMIBySeconds(double seconds);               // 01:01:01, without whole days
std::string GetMinuteAndSecondsBySeconds(double seconds);  // 02:05, without whole hours

}  // namespace TimeConverter

}  // namespace Tessera
