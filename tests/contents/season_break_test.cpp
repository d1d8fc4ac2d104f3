#include "contents/season_break.h"

#include <gtest/gtest.h>

#include <string>

namespace Tessera {
namespace {

struct Info {
  int Season_Out_Start_Week_Type;
  std::string Season_Out_Start_Time;
  int Season_Out_Duration_Hour;
};

TEST(SeasonBreak, ComesOnceAWeekAndEndsWithinThatWeek) {
  const Info monday{1, "00:00", 24}, saturday{6, "22:00:00", 6}, sunday{0, "00:00:00", 24};
  const struct {
    const Info& info;
    const char* now;  // the 1st of March 2026 is a Sunday
    bool isOn;
  } cases[] = {{monday, "2026-03-01 23:59:59", false},   {monday, "2026-03-02 00:00:00", true},
               {monday, "2026-03-02 23:59:59", true},    {monday, "2026-03-03 00:00:00", false},
               {saturday, "2026-03-07 21:59:59", false}, {saturday, "2026-03-07 23:00:00", true},
               {saturday, "2026-03-08 01:00:00", false}, {sunday, "2026-03-01 10:00:00", true},
               {sunday, "2026-03-02 00:00:00", false}};
  for (const auto& [info, now, isOn] : cases)
    EXPECT_EQ(SeasonBreak(info).IsOn(*DateTime::Parse(now)), isOn) << now;
}

}  // namespace
}  // namespace Tessera
