// Tests the events of more than a year, and the buttons that open them on the main screen.
#include <algorithm>

#include "battle/stage/event_item_drops.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "events/board_roulette/board_roulette_rules.h"
#include "events/dice/dice_rules.h"
#include "events/hot_time.h"
#include "events/roulette/roulette_rules.h"
#include "game/game_fixture.h"
#include "mainscreen/main_icons.h"

namespace Tessera {
namespace {

class YearOfEvents : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
  }
  static void GoTo(DateTime time) { DataManager::GetInstance().ServerDateTime = time; }
  static bool IsShown(std::string_view button) {
    return Screen<MainIconUIManager>().ButtonUIDic[button].Object().IsActiveSelf();
  }
};

TEST_F(YearOfEvents, TwoOrThreeRunEachDayAndMonstersDropTheirGoods) {
  const auto isDropped = [](const auto* event) {
    return std::ranges::any_of(RunData<StageContainer>().DropEventItemList,
                               [&](const auto& item) { return item.ItemKey == event->Need_Item_Key; });
  };
  for (DateTime day = DateTime::Utc({2027, 1, 1}); day < DateTime::Utc({2028, 3, 2}); day = day.AddDays(.5)) {
    GoTo(day);
    SCOPED_TRACE(day.ToDateTimeText());
    OpenStartUISystem::OnStartCheck();
    StageEventItemDropSystem::OnSetStageDropEventItemList();
    int running = 0;
    for (const auto button :
         {"Attendance_Pass_Event_Button", "Seven_Day_Event_Button", "Exchange_Event_Button",
          "Button_Event_Dice_Marble", "Roulette_Button", "Board_Roulette_Event_Button"})
      running += IsShown(button);
    EXPECT_TRUE(running == 2 || running == 3) << running;
    if (const auto* dice = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo()) {
      EXPECT_TRUE(isDropped(dice));
    }
    if (const auto* wheel = RouletteDataInfoSystem::GetPlayingInfo()) {
      EXPECT_TRUE(isDropped(wheel));
    }
    if (const auto* board = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo()) {
      EXPECT_TRUE(isDropped(board));
    }
  }
}

TEST_F(YearOfEvents, ButtonsAppearWhenTheIconsOpenAgain) {
  Restart(kContentFolder, "device", 12.625);  // the 18th of March, five minutes before the player's midnight
  ASSERT_TRUE(game->StartToPlay());
  ASSERT_FALSE(IsShown("Roulette_Button"));
  game->Run(400);
  EXPECT_FALSE(IsShown("Roulette_Button"));
  Screen<MainIconUIManager>().OnOpenUI();
  EXPECT_TRUE(IsShown("Roulette_Button"));
}

TEST_F(YearOfEvents, AGoldenHourShowsItsGiftOnceAndIsGoneAfterItsEnd) {
  game->Run(1);
  const HotTimeInfo& hour = EventSTO::GetInstance().HotTimeInfoDic.begin()->second;
  const double toServer = SecondsBetween(GetDateTime::GetServerLocalTime(), GetDateTime::GetServerTime());
  HotTimeUIManager& buttons = Screen<HotTimeUIManager>();
  Button& gift = buttons.ButtonUIDic["Button_Gift"];
  GoTo(hour.Start_Date_Time.AddSeconds(toServer));
  StatHotTimeSystem::OnCheckSetHotTimeSTO();
  EXPECT_TRUE(gift.Object().IsActive());
  gift.Tap();
  EXPECT_FALSE(gift.Object().IsActive());
  EXPECT_TRUE(buttons.IsOpenUI());

  GoTo(hour.End_Date_Time.AddSeconds(toServer));
  StatHotTimeSystem::OnCheckSetHotTimeSTO();
  EXPECT_FALSE(buttons.IsOpenUI());
  StageStartSystem::OnStart(StageEnum::InfiniteTower);
  game->Run(5);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_FALSE(buttons.IsOpenUI()) << "the main stage brings back only the buttons of a running hour";
}

}  // namespace
}  // namespace Tessera
