#include "items/idle_reward.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/screens/ui_manager.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "items/item_adding.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/popups/reward_popup.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {
namespace {

using IdleReward = GameTest;

int64_t Gold() {
  return ItemGetInventorySystem::GetItemAmount("Item_Gold");
}

std::string Message() {
  using Text = ToastGetItemPopupUIManager::TextEnum;
  ToastGetItemPopupUIManager& popup = Screen<ToastGetItemPopupUIManager>();
  return popup.IsOpenUI() ? popup.TextUIDic[Text::Set_Explain_Description].Get() : "";
}

TEST_F(IdleReward, IsShownWhenThePlayerReturns) {
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Message(), "") << "a new player was never away";
  game->Run(15);

  Restart();
  ASSERT_TRUE(game->StartToPlay());
  Screen<RotationAttendanceUIManager>().OnCloseUI();  // the daily gifts have opened over the reward message
  game->Run(1);
  EXPECT_NE(Message().find("1439 minutes"), std::string::npos) << Message();
  EXPECT_GT(Gold(), 100'000);
}

TEST_F(IdleReward, PaysEachAbsenceOnceFromFiveMinutesToADay) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  StageStartSystem::OnStart(StageEnum::None);  // no fight, so nothing else earns gold
  game->Run(5);
  const auto earn = [&](double minutes) {
    const int64_t before = Gold();
    if (minutes != 0)
      GetData::PlayerTitleData()->LastPlayDateTime =
          DataManager::GetInstance().ServerDateTimeCapture.AddSeconds(-60 * minutes);
    IdleRewardSystem::OnStartCheck();
    return Gold() - before;
  };
  EXPECT_EQ(earn(-60), 0) << "the clock was set back";
  EXPECT_EQ(earn(4.5), 0);
  const int64_t fiveMinutes = earn(5.5);
  EXPECT_NEAR(double(fiveMinutes), 30'000, 15'000);
  EXPECT_EQ(earn(0), 0) << "the same absence isn't paid again";
  const int64_t day = earn(1440.5);
  EXPECT_GT(day, 200 * fiveMinutes);
  EXPECT_EQ(earn(3 * 1440), day);
}

// A phone may wake up before its network is available.
TEST_F(IdleReward, PaysOnlyTheAbsenceIfTheServerTimeArrivesLate) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  AppPauseSystem::OnApplicationPause(true);
  game->RunFrame(1800);
  SetTrouble("GetTime", SimulatedFault::Fail);
  AppPauseSystem::OnApplicationPause(false);
  game->Run(240);
  ClearTroubles();
  game->Run(360);
  EXPECT_EQ(questions, 0) << "no question may interrupt the fight";
  EXPECT_EQ(GetData::Player()->PlayDays, 2);
  Screen<RotationAttendanceUIManager>().OnCloseUI();  // the daily gifts have opened over the reward message
  game->Run(1);
  EXPECT_NE(Message().find("30 minutes"), std::string::npos) << Message();
}

// The player only glances at his phone and leaves again before the server's time arrives.
TEST_F(IdleReward, AlsoPaysTheAbsenceBeforeAShortVisit) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  AppPauseSystem::OnApplicationPause(true);
  game->RunFrame(3600);
  SetTrouble("GetTime", SimulatedFault::None, 12);
  AppPauseSystem::OnApplicationPause(false);
  game->Run(1);
  AppPauseSystem::OnApplicationPause(true);
  game->Run(12);
  game->RunFrame(1800);
  AppPauseSystem::OnApplicationPause(false);
  game->Run(1);
  EXPECT_NE(Message().find("60 minutes"), std::string::npos) << Message();
  game->Run(30);
  EXPECT_NE(Message().find("30 minutes"), std::string::npos) << Message();
}

TEST_F(IdleReward, ContainsTreasureBoxesAccordingToTheirChance) {
  ASSERT_TRUE(game->StartToPlay());
  constexpr int kKills = 100'000;
  const auto countAt = [&](float chance) {
    WorldManager::GetInstance().PlayerEnt->BattleDataUse.GetTreasureChance = chance;
    int64_t boxes = 0;
    for (const ItemInventoryData& box : ItemBoxTreasureBoxDropSystem::GetTreasureBoxItemList(kKills))
      boxes += box.Amount;
    return boxes;
  };
  EXPECT_EQ(countAt(0), 0);
  EXPECT_NEAR(double(countAt(.2f)), .2 * kKills, 700);
  EXPECT_EQ(countAt(1.2f), kKills) << "a chance above 100 % still gives one box for each kill";
}

TEST_F(IdleReward, CanBeBoughtThreeTimesADay) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  using Button = QuickIdleRewardUIManager::ButtonEnum;
  QuickIdleRewardUIManager& screen = Screen<QuickIdleRewardUIManager>();
  EXPECT_FALSE(screen.IsOpenUI()) << "the screen isn't unlocked yet";
  GetData::PlayerMainStageData()->StageLevel = 30;
  StageStartSystem::OnStart(StageEnum::None);  // no fight, so nothing else earns gold
  game->Run(5);
  screen.OnOpenUI();
  std::string price, left;  // as the player sees them before he pays
  const auto buy = [&] {
    screen.ButtonUIDic[Button::Button_Play].Tap();
    price = screen.TextUIDic["Set_Need_Item_Amount"].Get();
    left = screen.TextUIDic["Set_Remain_Count"].Get();
    for (int tap = 0; tap < 2; ++tap) screen.ButtonUIDic[Button::Button_Use].Tap();  // a double tap buys once
    game->Run(.2);
    return GetData::PlayerMainStageData()->QuickIdleRewardDailyCount;
  };
  EXPECT_EQ(buy(), 0) << "the player has no diamonds";
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 700);
  for (int count : {1, 2, 3}) {
    EXPECT_TRUE(screen.IsOpenUI());
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond"), gold = Gold();
    EXPECT_EQ(buy(), count);
    EXPECT_GT(Gold(), gold);
    EXPECT_EQ(price, std::to_string(before - ItemGetInventorySystem::GetItemAmount("Item_Diamond")));
    EXPECT_NE(left.find(std::to_string(4 - count)), std::string::npos) << left;
  }
  EXPECT_FALSE(screen.IsOpenUI());
  Screen<ToastGetItemPopupUIManager>().OnCloseUI();
  EXPECT_FALSE(UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack());
  EXPECT_LT(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), 100);
}

}  // namespace
}  // namespace Tessera
