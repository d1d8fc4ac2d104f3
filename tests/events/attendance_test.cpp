// Tests the rewards for attendance, even after the server's clock has jumped.
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/played_days.h"
#include "core/managers/data_manager.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "events/attendance/attendance_pass.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/attendance/month_attendance.h"
#include "events/attendance/month_attendance_screen.h"
#include "events/attendance/rotation_attendance.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"

namespace Tessera {
namespace {

class Attendance : public GameTest {
 protected:
  Attendance() {
    EXPECT_TRUE(game->StartToPlay());
    Screen<RotationAttendanceUIManager>().OnCloseUI();
  }
  // Sets the server's time and, if a new day has begun, records it.
  void SetTime(DateTime time) {
    DataManager& data = DataManager::GetInstance();
    data.ServerDateTime = data.ServerDateTimeCapture = data.LocalDateTime = time;
    if (!TimerNewDayRecordSystem::IsNewDay()) return TimerNewDayRecordSystem::OnClockCorrected();
    TimerNewDayRecordSystem::OnAddNewDay(time.ToDateText());
    GetData::Player()->TodayDate = time.ToDateText();
  }
  void SetTime(std::string_view time) { SetTime(*DateTime::Parse(time)); }
  int64_t Diamonds() { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); }
};

TEST_F(Attendance, DailyGiftsAdvanceWithEachVisitAndThenRepeat) {
  RotationAttendanceUIManager& popup = Screen<RotationAttendanceUIManager>();
  const int days = int(EventSTO::GetInstance().RotationAttendanceList.size());
  const int& last = GetData::PlayerEventData()->RotationAttendanceLastClaimDay;
  const auto come = [&](DateTime time) {
    SetTime(time);
    popup.OnOpenUI();
    const bool isOffered = popup.IsOpenUI();
    popup.OnForceOpenUI();  // opens even without a gift, as from the menu
    popup.OnAcceptButtonClick();
    popup.OnCloseUI();
    return isOffered;
  };
  const DateTime first = *DateTime::Parse("2026-03-06 23:59:59");
  EXPECT_TRUE(come(first));
  EXPECT_EQ(last, 1);
  EXPECT_FALSE(come(first));
  EXPECT_FALSE(come(first.AddDays(-2))) << "the clock was put back";
  EXPECT_EQ(last, 1);
  EXPECT_TRUE(come(first.AddSeconds(1))) << "a new day begins at midnight";
  for (int day = 3; day <= days; ++day) EXPECT_TRUE(come(first.AddDays(day * 3)));
  EXPECT_EQ(last, days);
  EXPECT_TRUE(come(first.AddDays(days * 4)));
  EXPECT_EQ(last, 1);
}

TEST_F(Attendance, CalendarsMarkTheGiftsAndGiveTodays) {
  const EventSTO& table = EventSTO::GetInstance();
  const auto marked = [](const AttendanceCalendar& calendar, const char* mark) {
    std::vector<int> days;
    for (size_t i = 0; i < calendar.ItemSlotUIEntityList.Count(); ++i)
      if (auto& slot = calendar.ItemSlotUIEntityList[i]; slot.ImageUIic[mark].Object().IsActiveSelf())
        days.push_back(slot.DayKey);
    return days;
  };
  const auto test = [&](AttendanceCalendar& calendar, const auto& gifts) {
    for (const int day : {1, 2}) {
      SCOPED_TRACE(std::string(gifts[0].Reward_Item_Pack_Key) + ", day " + std::to_string(day));
      SetTime(DateTime::Utc({2026, 3, 5 + day}));
      calendar.OnForceOpenUI();
      EXPECT_EQ(marked(calendar, "Set_Today"), std::vector{day});
      EXPECT_EQ(marked(calendar, "Set_Claim_Done").size(), size_t(day - 1));
      const std::string& pack = gifts[size_t(day - 1)].Reward_Item_Pack_Key;
      const std::string item = ItemPackSystem::GetFirstItemKey(pack);
      const int64_t before = ItemGetInventorySystem::GetItemAmount(item);
      calendar.ButtonUIDic["Accept_Button"].Click();
      EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(item) - before,
                ItemPackSystem::GetFirstItemAmount(pack));
      calendar.OnForceOpenUI();
      EXPECT_TRUE(marked(calendar, "Set_Today").empty());
      EXPECT_EQ(marked(calendar, "Set_Claim_Done").size(), size_t(day));
    }
  };
  test(Screen<RotationAttendanceUIManager>(), table.RotationAttendanceList);
  test(Screen<AttendanceSevenDayUIManager>(), table.SevenDayAttendanceList);
}

TEST_F(Attendance, SevenDayGiftsCountTheVisitsDuringTheirEvent) {
  using namespace EventAttendanceSevenDaySystem;
  const struct {
    const char* time;
    int taken;  // gifts claimed during the current event; each visit tries to claim twice
  } visits[] = {{"2026-03-05 00:00:00", 1}, {"2026-03-05 23:59:59", 1}, {"2026-03-02 12:00:00", 1},
                {"2026-03-08 12:00:00", 2}, {"2026-03-10 23:59:59", 3}, {"2026-03-11 00:00:00", 0},
                {"2026-04-01 00:00:00", 1}, {"2026-04-02 00:00:00", 2}, {"2026-04-03 00:00:00", 3},
                {"2026-04-04 00:00:00", 4}, {"2026-04-05 00:00:00", 5}, {"2026-04-06 00:00:00", 6},
                {"2026-04-07 00:00:00", 7}, {"2026-04-08 00:00:00", 7}};
  for (const auto& [time, taken] : visits) {
    SetTime(time);
    OnTodayClaimAndClear();
    EXPECT_FALSE(OnTodayClaimAndClear()) << time;
    EXPECT_EQ(GetNextClaimDay(GetCurrentEventKey()) - 1, taken) << time;
    EXPECT_EQ(IsAllClearClaim(), taken == 0 || taken == 7) << time;
  }
}

TEST_F(Attendance, AGiftIsGivenAndSavedWhenItsPopupCloses) {
  SetTime("2026-03-06 12:00:00");
  AttendanceSevenDayUIManager& popup = Screen<AttendanceSevenDayUIManager>();
  popup.OnOpenUI();
  const int64_t after = Diamonds() + ItemPackSystem::GetFirstItemAmount("Pack_Seven_Day_Attendance_1");
  popup.ButtonUIDic["Accept_Button"].Tap();
  EXPECT_EQ(Diamonds(), after);
  EXPECT_FALSE(popup.IsOpenUI());
  game->Run(.3);
  Restart(kContentFolder, "device", .5);  // the same day, shortly before noon
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Diamonds(), after);
  EXPECT_FALSE(EventAttendanceSevenDaySystem::IsRemainTodayClaimReward());
}

TEST_F(Attendance, ThePassCountsVisitsAndALatePurchaseUnlocksEarlierDays) {
  game->Run(5);  // until the store is ready
  const auto come = [&](std::string_view time) {
    SetTime(time);
    Screen<AttendancePassUIManager>().OnOpenUI();
  };
  AttendancePassUIManager& screen = Screen<AttendancePassUIManager>();
  const std::string march = "Attendance_Pass_2026_03", april = "Attendance_Pass_2026_04";
  for (const std::string_view time : {"2026-03-10 08:00:00", "2026-03-10 20:00:00", "2026-03-09 08:00:00",
                                      "2026-03-12 08:00:00", "2026-03-20 08:00:00"})
    come(time);
  EXPECT_EQ(GetData::PlayerEventData()->AttendancePassDayDic[march], 3);
  EXPECT_NE(screen.TextUIDic["Set_Desc"].Get().find("2,800"), std::string::npos)
      << "14 of 25 days can still be reached: " << screen.TextUIDic["Set_Desc"].Get();
  const auto countDays = [&](const char* mark) {
    int days = 0;
    for (size_t i = 0; i < screen.PassRewardSlotList.Count(); ++i)
      days += screen.PassRewardSlotList[i].GetObjectUIDic[mark].IsActiveSelf();
    return days;
  };
  EXPECT_EQ(countDays("Get_Not_Open"), 25 - 3);
  EXPECT_EQ(countDays("Get_Free_Claim"), 0);
  AttendancePassRewardSlotUIEntity& first = screen.PassRewardSlotList[0];
  const int64_t before = Diamonds(), held = ItemGetInventorySystem::GetItemAmount(first.FreeItemKey);
  screen.ButtonUIDic["Button_All_Claim"].Tap();
  EXPECT_EQ(Diamonds(), before) << "the first five days give diamonds only to buyers";
  EXPECT_EQ(first.TextUIDic["Set_Free_Reward_Amount"].Get(),
            GetWord::ShortNumber(double(ItemGetInventorySystem::GetItemAmount(first.FreeItemKey) - held)));
  EXPECT_EQ(countDays("Get_Free_Claim"), 3);

  const auto buy = [&] {
    screen.ButtonUIDic["Button_Pass_Purchase"].Tap();
    game->Run(30);
    EXPECT_FALSE(Screen<ServerLoadingUIManager>().IsOpenUI());
  };
  buy();
  EXPECT_TRUE(AttendancePassCheckSystem::IsPurchasePass(march));
  EXPECT_FALSE(screen.ButtonUIDic["Button_Pass_Purchase"].Object().IsActiveSelf());
  for (int tap = 0; tap < 2; ++tap)
    for (const int day : {1, 4}) screen.OnSlotClaimButtonClick(day);
  EXPECT_EQ(Diamonds(), before + 400) << "the player has reached only day 3";
  EXPECT_EQ(countDays("Get_Paid_Claim"), 1);

  AttendancePassRecordSystem::OnPurchaseComplete("");  // a second payment, approved late
  EXPECT_TRUE(AttendancePassCheckSystem::IsPurchasePass(april));
  come("2026-04-01 00:00:00");
  screen.PassRewardSlotList[0].ButtonUIDic["Button_Claim"].Tap();
  EXPECT_EQ(Diamonds(), before + 800);
}

TEST_F(Attendance, OnlyThePassOnTheScreenCanBeBought) {
  game->Run(5);
  AttendancePassUIManager& screen = Screen<AttendancePassUIManager>();
  screen.OnOpenUI();
  SetTime("2026-04-01 00:04:00");
  screen.ButtonUIDic["Button_Pass_Purchase"].Tap();
  EXPECT_FALSE(Screen<ServerLoadingUIManager>().IsOpenUI()) << "the screen still shows the pass of March";
  screen.ButtonUIDic["Button_Pass_Purchase"].Tap();
  EXPECT_TRUE(Screen<ServerLoadingUIManager>().IsOpenUI());
}

TEST_F(Attendance, APassThatArrivedLateCantBeBoughtAgain) {
  game->Run(5);
  AttendancePassUIManager& screen = Screen<AttendancePassUIManager>();
  screen.OnOpenUI();
  SetTrouble("ValidateGooglePlayPurchase", SimulatedFault::Fail);
  screen.ButtonUIDic["Button_Pass_Purchase"].Tap();
  game->Run(20);
  ClearTroubles();
  game->Run(70);
  EXPECT_TRUE(AttendancePassCheckSystem::IsPurchasePass("Attendance_Pass_2026_03"));
  screen.ButtonUIDic["Button_Pass_Purchase"].Tap();
  EXPECT_FALSE(Screen<ServerLoadingUIManager>().IsOpenUI());
}

TEST_F(Attendance, APassEndsWithItsMonthEvenOnTheOpenScreen) {
  AttendancePassUIManager& screen = Screen<AttendancePassUIManager>();
  for (const std::string_view time : {"2026-03-30 08:00:00", "2026-03-31 23:59:00"}) {
    SetTime(time);
    screen.OnOpenUI();
  }
  AttendancePassRecordSystem::OnPurchaseComplete("");
  SetTime("2026-04-01 00:01:00");
  screen.OnAllClaimButtonClick();
  for (const std::string_view pass : {"Attendance_Pass_2026_03", "Attendance_Pass_2026_04"})
    EXPECT_FALSE(AttendancePassCheckSystem::IsFreeClaimed(pass, 1))
        << pass << " was claimed on a screen that didn't show it";
  screen.OnAllClaimButtonClick();
  EXPECT_TRUE(AttendancePassCheckSystem::IsFreeClaimed("Attendance_Pass_2026_04", 1));
}

TEST_F(Attendance, AClaimWithAFutureDateCountsAsTodays) {
  constexpr const char* kWrong = "2036-01-01";
  SetTime(kWrong);
  EventData& record = *GetData::PlayerEventData();
  record.RotationAttendanceLastClaimDate = *DateTime::Parse(kWrong);
  record.SevenDayClaimDic["Seven_Day_Attendance_2026_03"] = {kWrong};
  record.MonthAttendanceClaimLastDate = record.AttendanceLastCheckDate = kWrong;
  const struct {
    const char* name;
    bool (*isOpen)();
  } gifts[] = {{"daily gifts", RotationAttendanceCheckSystem::IsPossibleClaimTodayReward},
               {"seven-day gifts", EventAttendanceSevenDaySystem::IsRemainTodayClaimReward},
               {"monthly gifts", [] { return !EventMonthAttendanceSystem::IsAlreadyAttendanceGet(); }},
               {"pass", [] {
                  const auto& days = GetData::PlayerEventData()->AttendancePassClaimList;
                  const size_t before = days.size();
                  AttendancePassRecordSystem::OnSetNewDayAttendance();
                  return days.size() > before;
                }}};
  for (const auto& [day, isOpen] : {std::pair{"2026-03-06", false}, {"2026-03-07", true}}) {
    SetTime(day);
    for (const auto& gift : gifts) EXPECT_EQ(gift.isOpen(), isOpen) << gift.name << ", " << day;
  }
}

TEST_F(Attendance, MonthlyGiftsOpenAfterTheDailyGifts) {
  auto& events = const_cast<EventSTO&>(EventSTO::GetInstance()).InfoDic;
  events["Month_Attendance_3"] = {.Name_Language_Key = "Lang_Rotation_Attendance_UI_Title",
                                  .Event_Type = EventEnum::Month_Attendance,
                                  .Start_Date_UTC_Time = DateTime::Utc({2026, 3, 1}),
                                  .End_Date_UTC_Time = DateTime::Utc({2026, 4, 1})};
  Restart(kContentFolder, "device", 0);
  ASSERT_TRUE(game->StartToPlay());
  RotationAttendanceUIManager& round = Screen<RotationAttendanceUIManager>();
  AttendanceUIManager& month = Screen<AttendanceUIManager>();
  for (const int day : {1, 2}) {
    ASSERT_TRUE(game->RunUntil([&] { return round.IsOpenUI(); }, 900)) << "day " << day;
    game->Run(1);
    EXPECT_FALSE(month.IsOpenUI());
    round.ButtonUIDic["Accept_Button"].Tap();
    game->Run(.1);
    EXPECT_TRUE(month.IsOpenUI());
    month.ButtonUIDic["Accept_Button"].Tap();
    EXPECT_EQ(GetData::PlayerEventData()->MonthAttendanceClaimLastDay, day);
  }
  events.Remove("Month_Attendance_3");
}

// The tables have no event of this kind yet, so the test adds two.
TEST_F(Attendance, TwentyVisitsClaimAllGiftsOfAMonth) {
  auto& events = const_cast<EventSTO&>(EventSTO::GetInstance()).InfoDic;
  for (const int month : {5, 6})
    events["Month_Attendance_" + std::to_string(month)] = {
        .Name_Language_Key = "Lang_Rotation_Attendance_UI_Title",
        .Event_Type = EventEnum::Month_Attendance,
        .Start_Date_UTC_Time = DateTime::Utc({2026, month, 1}),
        .End_Date_UTC_Time = DateTime::Utc({2026, month + 1, 1})};
  AttendanceUIManager& popup = Screen<AttendanceUIManager>();
  const int& last = GetData::PlayerEventData()->MonthAttendanceClaimLastDay;
  const auto come = [&](DateParts day) {
    SetTime(DateTime::Utc(day));
    popup.OnOpenUI();
    const bool isOffered = popup.IsOpenUI();
    popup.OnForceOpenUI();
    if (popup.IsOpenUI()) popup.OnAcceptButtonClick();
    popup.OnCloseUI();
    return isOffered;
  };
  EXPECT_FALSE(come({2026, 4, 30}));
  for (int visit = 1; visit <= 20; ++visit) {
    const std::string& pack =
        EventSTO::GetInstance().MonthAttendanceList[size_t(visit - 1)].Reward_Item_Pack_Key;
    const std::string gift = ItemPackSystem::GetFirstItemKey(pack);
    const int64_t before = ItemGetInventorySystem::GetItemAmount(gift);
    EXPECT_TRUE(come({2026, 5, visit + 5}));
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(gift) - before, ItemPackSystem::GetFirstItemAmount(pack));
    EXPECT_FALSE(come({2026, 5, visit + 4})) << "the clock was put back";
    EXPECT_EQ(last, visit);
  }
  EXPECT_FALSE(come({2026, 5, 31}));
  EXPECT_EQ(last, 20);
  EXPECT_TRUE(come({2026, 6, 1})) << "the next month starts with its first gift";
  EXPECT_EQ(last, 1);
  events.RemoveIf([](const std::string& key, const EventInfo&) { return key.starts_with("Month_"); });
}

}  // namespace
}  // namespace Tessera
