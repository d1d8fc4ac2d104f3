#include <gtest/gtest.h>

#include <array>
#include <cmath>
#include <limits>

#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/get_date_time.h"
#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"

namespace Tessera {
namespace {

class NumbersTest : public testing::Test {
 protected:
  NumbersTest() {
    CustomLog::Receiver = [this](const std::string& msg) { reports.push_back(msg); };
  }
  ~NumbersTest() override { CustomLog::Receiver = nullptr; }

  Engine engine{{.content = kContentFolder}};
  std::vector<std::string> reports;
};

TEST_F(NumbersTest, LargeNumbersAreAbbreviated) {
  constexpr double kInfinity = std::numeric_limits<double>::infinity();
  struct Case {
    double number;
    const char *text, *withOneDecimal;
  };
  const Case cases[] = {
      {0, "0", "0"},
      {.3, "", ""},
      {7.6, "8", "8"},
      {9'999, "9,999", "9,999"},
      {-1'234'567, "-1,234,567", "-1,234,567"},
      {10'000, "10K", "10K"},
      {12'345, "12.345K", "12.3K"},
      {12'050, "12.05K", "12.1K"},
      {999'999, "999.999K", "1000K"},
      {1'000'000, "1M", "1M"},
      {1'000'500, "1M", "1M"},
      {123'456'789, "123.456M", "123.5M"},
      {1.5e42, "1.5jj", "1.5jj"},
      {9.99e47, "999.999jj", "1000jj"},
      {kInfinity, "999.999jj", "1000jj"},
      {std::nan(""), "0", "0"},
  };
  for (const Case& each : cases) {
    EXPECT_EQ(GetWord::ShortNumber(each.number), each.text);
    EXPECT_EQ(GetWord::ShortNumberNoDot(each.number), each.withOneDecimal);
  }
}

TEST_F(NumbersTest, HeldAndNeededAmountsAreShownInEachForm) {
  using enum HeldForm;
  const struct {
    HeldForm form;
    const char *some, *none;
  } cases[] = {{Digits, "14476/12000", "0/12000"},
               {ShortHeld, "14.476K/12000", "0/12000"},
               {Short, "14.476K/12K", "0/12K"},
               {ShortNoDot, "14.5K/12K", "0/12K"}};
  for (const auto& [form, some, none] : cases) {
    EXPECT_EQ(NumberSystem::HeldOfNeeded(14'476, 12'000, form), some);
    EXPECT_EQ(NumberSystem::HeldOfNeeded(0, 12'000, form), none);
  }
}

TEST_F(NumbersTest, DurationsAreWrittenInThePlayersLanguage) {
  struct Case {
    const char *language, *belowADay, *aDay;
  };
  const Case cases[] = {
      {"Korean", "23:59:59", "1일 00:00"},
      {"English", "23:59:59", "1d 00:00"},
      {"Japanese", "23:59:59", "1日 00:00"},
      {"ChineseTraditional", "23:59:59", "1 天 00:00"},
      {"ChineseSimplified", "23:59:59", "1 天 00:00"},
      {"Spanish", "23:59:59", "1 d 00:00"},
  };
  for (const Case& each : cases) {
    RunData<GetDataRealTime>().LanguageUse = each.language;
    EXPECT_EQ(GetDateTime::GetSecondsToDayHmsOrHms(86'399), each.belowADay);
    EXPECT_EQ(GetDateTime::GetSecondsToDayHmsOrHms(86'400), each.aDay);
  }
  EXPECT_EQ(GetDateTime::GetSecondsToDayHmOrHm(7'265), "02:01");
  EXPECT_EQ(GetDateTime::GetMinutesToMs(7'260), "02:01");
  EXPECT_EQ(GetDateTime::GetSecondsToMs(3'725), "62:05");
  EXPECT_EQ(GetDateTime::GetSecondsToMs(-5), "00:00");
  EXPECT_EQ(TimeConverter::GetHMIBySeconds(90'061), "01:01:01");
  EXPECT_EQ(TimeConverter::GetMinuteAndSecondsBySeconds(3'725), "02:05");
}

TEST_F(NumbersTest, DatesKeepTheirStoredFormat) {
  setenv("TZ", "Asia/Seoul", 1);
  tzset();
  engine.clock.SetDeviceTime([] { return DateTime::Utc({2024, 3, 9, 17, 5, 0}); });
  EXPECT_EQ(GetDateTime::Utc(), "2024-03-09 17:05:00");
  EXPECT_EQ(GetDateTime::Local(), "2024-03-10 02:05:00");
  EXPECT_EQ(GetDateTime::Version(), "2024030917");
  EXPECT_EQ(GetDateTime::GetWeekOfYear(DateTime::Utc({2024, 3, 9})), 10);
  EXPECT_EQ(GetDateTime::UTCStrToLocalStr("2024-12-31 20:00:00"), "2025-01-01 05:00:00");
  EXPECT_TRUE(reports.empty());
  EXPECT_EQ(GetDateTime::UTCStrToLocalStr("soon"), "0001-01-01 00:00:00");
  EXPECT_EQ(reports, std::vector<std::string>{"UTCStrToLocalStr Error : soon"});

  DataManager::GetInstance().ServerDateTime = DateTime::Utc({2024, 3, 9});
  EXPECT_EQ(GetDateTime::GetServerTimeToYearMonthInt(), 202403);
  EXPECT_TRUE(GetDateTime::IsBeforeTimeTure(DateTime::Utc({2024, 3, 8})));
  EXPECT_FALSE(GetDateTime::IsAfterTimeTure(DateTime::Utc({2024, 3, 9})));
}

TEST_F(NumbersTest, RandomChoicesFollowTheirWeights) {
  const double onlyLast[] = {0, 0, 5};
  const double shares[] = {1, 0, 3};
  int counts[3] = {};
  for (int i = 0; i < 4000; ++i) {
    ASSERT_EQ(GetChance::WeightRandomIndex(onlyLast), 2);
    ++counts[GetChance::WeightRandomIndex(shares)];
  }
  EXPECT_NEAR(counts[0], 1000, 120);
  EXPECT_EQ(counts[1], 0);
  EXPECT_EQ(GetChance::WeightRandomIndex({}), -1);
  EXPECT_EQ(GetChance::WeightRandomIndex(std::array{0., 0., 0.}), 2);
  EXPECT_FALSE(GetChance::IsTrue(-.1));
  EXPECT_TRUE(GetChance::IsTrue(1));
  EXPECT_TRUE(reports.empty());
  EXPECT_TRUE(GetChance::IsTrue(1.5));
  EXPECT_EQ(reports.size(), 1u);
}

}  // namespace
}  // namespace Tessera
