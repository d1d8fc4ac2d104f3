// Tests rankings: what the game reports and reads, the daily reward, and the screen.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "battle/stage/progress_records.h"
#include "contents/tower/tower_screen.h"
#include "core/encoding/packed_score.h"
#include "core/managers/data_manager.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/ranking/ranker_show_window.h"
#include "social/ranking/ranking_reports.h"
#include "social/ranking/ranking_screen.h"
#include "social/ranking/stage_tiers.h"
#include "social/ranking/tier_rewards.h"

namespace Tessera {
namespace {

using enum LeaderboardEnum;

TEST(PackedScore, KeepsSixDigitsAndTheOrder) {
  const struct {
    double damage;
    int packed;
    double shown;
  } cases[] = {{0, 0, 0},
               {999'999.9, 999'999, 999'999},
               {1e6, 1'100'000, 1e6},
               {1'999'999, 1'199'999, 1'999'990},
               {123'456'789, 3'123'456, 123'456'000},
               {12'345'678'901'234'567., 11'123'456, 12'345'600'000'000'000.},
               {1.7e308, 303'169'999, 1.69999e308}};
  int last = -1;
  for (const auto& [damage, packed, shown] : cases) {
    EXPECT_EQ(RankingIntOrDoubleConvertSystem::GetDoubleToInt(damage), packed) << damage;
    EXPECT_DOUBLE_EQ(RankingIntOrDoubleConvertSystem::GetIntToDouble(packed), shown);
    EXPECT_GT(packed, last);
    last = packed;
  }
}

class RankingTest : public GameTest {
 protected:
  RankingTest() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  void ReachStage(int stage) {
    GetData::PlayerMainStageData()->StageLevel = stage;
    StageMyRankingSaveSystem::OnSaveWait();
  }
  RankingUIManager& Open() {
    GetData::PlayerMainStageData()->StageLevel = std::max(60, GetData::PlayerMainStageData()->StageLevel);
    Screen<RankingUIManager>().OnOpenUI();
    return Screen<RankingUIManager>();
  }
  std::string Notice() {
    return Screen<RankingUIManager>().TextUIDic[RankingUIManager::TextEnum::Set_Notice].Get();
  }
};

TEST_F(RankingTest, VictoriesAreReportedTogetherButANewTierAtOnce) {
  ReachStage(40);
  game->Run(60);
  ReachStage(42);
  EXPECT_EQ(ServerScore(Stage), 0);
  game->Run(62);
  EXPECT_EQ(ServerScore(Stage), 42);
  EXPECT_EQ(ServerScore(TierB), 42);

  ReachStage(43);
  ReachStage(301);
  game->Run(1);
  EXPECT_EQ(GetData::PlayerTitleData()->RankTier, 2);
  EXPECT_EQ(ServerScore(TierB), 0);
  EXPECT_EQ(ServerScore(TierA), 301);
  EXPECT_EQ(ServerScore(Stage), 301);

  RankingListRecordSystem::OnSetList(TierB, {{.StatValue = 42}, {.StatValue = 0}});
  EXPECT_EQ(RankingListRecordSystem::GetList(TierB).size(), 1u)
      << "a player who has left the tier must not be listed";
}

TEST_F(RankingTest, PlayersRiseThroughTheTiersAndStayInTheHighest) {
  int& tier = GetData::PlayerTitleData()->RankTier;
  tier = 1;
  EXPECT_FALSE(StageTierCheckSystem::IsNewTier(300));
  EXPECT_TRUE(StageTierCheckSystem::IsNewTier(301));
  StageTierUpgradeSystem::OnTierUpgrade(301);
  EXPECT_EQ(tier, 2);
  StageTierUpgradeSystem::OnTierUpgrade(2147483647);
  EXPECT_EQ(tier, 3);
  StageTierUpgradeSystem::OnTierUpgrade(1);
  EXPECT_EQ(tier, 3);
}

TEST_F(RankingTest, ArenaPointsAddUpWithoutFailedReports) {
  SetTrouble("UpdatePlayerStatistics", SimulatedFault::Fail);
  RankingArenaSaveSystem::OnSaveWait(20);
  game->Run(30);
  ClearTroubles();
  for (const int points : {20, 20, -10}) RankingArenaSaveSystem::OnSaveWait(points);
  game->Run(3);
  EXPECT_EQ(ServerScore(Arena), 30);
}

// A failed request mustn't count as a season without a rank. Otherwise the player would lose the season's
// reward.
TEST_F(RankingTest, AFailedRequestIsNotMistakenForASeasonWithoutARank) {
  const auto load = [this](int season) {
    RankingPrevMyRankingLoadSystem::OnLoadWait(Arena, ArenaPrev, season);
    EXPECT_TRUE(game->RunUntil([] { return RankingPrevMyRankingLoadSystem::IsLoadComplete(ArenaPrev); }, 20));
    return RankingMyRankingRecordSystem::GetMyRankingData(ArenaPrev);
  };
  ServerScore(Arena);
  const int season = RankingSeasonVersionRecordSystem::GetSeasonVersion(Arena) - 1;
  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  EXPECT_NE(load(season).Version, season);
  ClearTroubles();
  EXPECT_EQ(load(season).Version, season);
  EXPECT_EQ(load(season).Ranking, 0);
}

TEST_F(RankingTest, AListIsLoadedAtMostOnceInTenMinutes) {
  const auto load = [this] {
    RankingDealLoadSystem.OnLoadWait();
    const bool isAsked = !RankingDealLoadSystem.IsLoadComplete();
    EXPECT_TRUE(game->RunUntil([] { return RankingDealLoadSystem.IsLoadComplete(); }, 20));
    return isAsked;
  };
  SetTrouble("GetLeaderboard", SimulatedFault::Fail);
  EXPECT_TRUE(load());
  EXPECT_TRUE(RankingListRecordSystem::GetList(Deal).empty());
  ClearTroubles();
  EXPECT_TRUE(load()) << "a failed request must be repeated";
  EXPECT_EQ(RankingListRecordSystem::GetList(Deal).size(), 100u);
  game->Run(590);
  EXPECT_FALSE(load());
  game->Run(15);
  EXPECT_TRUE(load());
}

TEST_F(RankingTest, NamesInTheListAreCleaned) {
  PlayFab().UpdateUserTitleDisplayName("Sly\u202E\u0301\u0301\u0301\u0301 fox");
  RankingArenaSaveSystem::OnSaveWait(1'000'000);
  game->Run(2);
  RankingArenaLoadSystem.OnLoadWait();
  ASSERT_TRUE(game->RunUntil([] { return RankingArenaLoadSystem.IsLoadComplete(); }, 20));
  ASSERT_FALSE(RankingListRecordSystem::GetList(Arena).empty());
  EXPECT_EQ(RankingListRecordSystem::GetList(Arena)[0].DisplayName, "Sly\u0301\u0301 fox");
}

TEST_F(RankingTest, HelpersAreAtMostThreeRanksAway) {
  ReachStage(50);
  game->Run(121);
  RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
  ASSERT_TRUE(game->RunUntil(RankingStageAroundLoadSystem::IsComplete, 20));
  EXPECT_EQ(RankingListRecordSystem::GetList(StageAround).size(), 19u)
      << "the list must not contain the player";
  const int own = RankingMyRankingRecordSystem::GetMyRanking(Stage);
  for (int i = 0; i < 30; ++i) {
    const RankingPick pick = RankingStageAroundRecordSystem::GetOutHelperRecordPick();
    EXPECT_NE(pick.Ranking, own);
    EXPECT_LE(std::abs(pick.Ranking - own), 3);
    EXPECT_NEAR(pick.StageLevel, 50, 10) << "players with similar ranks have reached similar stages";
  }
}

TEST_F(RankingTest, ThePodiumShowsTheTopThreeForTenSeconds) {
  RankerShowWindowUIManager& window = Screen<RankerShowWindowUIManager>();
  bool& isDone = DataManager::GetInstance().IsDoneRankerShowWindow;
  auto& rankers = RankingListRecordSystem::GetList(Stage);
  ASSERT_TRUE(game->RunUntil([&] { return !rankers.empty(); }, 20))
      << "the ranking must be loaded when play starts";
  const auto third = [&] { return window.GetObjectUIDic["Get_Player_3"].IsActive(); };
  window.OnOpenUI();
  EXPECT_TRUE(third());
  EXPECT_EQ(window.TextLegacyUIDic["Set_Player_Nickname_1"].Get(), rankers[0].DisplayName);
  game->Run(9);
  EXPECT_FALSE(isDone);
  game->Run(1.1);
  EXPECT_TRUE(isDone);
  window.OnCloseUI();

  rankers.resize(2);
  window.OnOpenUI();
  EXPECT_FALSE(third());
  EXPECT_EQ(window.TextLegacyUIDic["Set_Player_Nickname_3"].Get(), "");
  window.OnCloseUI();
  rankers.clear();
  isDone = false;
  window.OnOpenUI();
  EXPECT_TRUE(isDone);
  EXPECT_FALSE(window.IsOpenUI());
}

TEST_F(RankingTest, TheDailyRankIsRequestedUntilItIsKnown) {
  ReachStage(40);
  game->Run(125);
  PlayFab().UpdatePlayerStatistics(
      {{ServerCallNameSystem::GetLeaderboardName(TierB), 1'000'000}});  // the highest score
  game->Run(1);
  SetTrouble("GetLeaderboardAroundPlayer", SimulatedFault::Fail);
  Restart();  // a day later
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  EXPECT_EQ(RankingStageTierRewardSystem::GetTodayRanking(), 0);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart(kContentFolder, "device", .001);  // the same day: the last run ended without an answer
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  EXPECT_EQ(RankingStageTierRewardSystem::GetTodayRanking(), 0);
  ClearTroubles();
  game->Run(60);
  EXPECT_EQ(RankingStageTierRewardSystem::GetTodayRanking(), 1);
}

TEST_F(RankingTest, TheDailyRankPaysOnce) {
  const auto diamonds = [] { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); };
  auto& days = *GetData::PlayerTitleData()->StageTierDailyRewardList;
  const DateTime today = DataManager::GetInstance().ServerDateTime;
  EXPECT_TRUE(days.empty()) << "a player without a rank gets no entry";
  days.push_back({.Today = today.AddDays(-1).ToDateText(), .TierLevel = 1, .Ranking = 1});
  EXPECT_FALSE(RankingStageTierRewardSystem::GetTodayRewardInfo())
      << "yesterday's reward can't be claimed today";
  const StageTierRewardInfo& reward = *StageSTO::GetInstance().StageTierRewardInfoDic.Find("Tier_2_Place_05");
  days.push_back({.Today = today.ToDateText(), .TierLevel = 2, .Ranking = reward.Rank_Max});

  RankingUIManager& screen = Open();
  SceneObject& window = screen.WindowUIDic[RankingUIManager::WindowEnum::Window_Stage_Reward];
  Button& claim = screen.ButtonUIDic[RankingUIManager::ButtonEnum::Button_Stage_Reward_Claim];
  EXPECT_TRUE(window.IsActive());
  const int64_t before = diamonds();
  claim.Click();
  const int64_t paid = diamonds() - before;
  EXPECT_EQ(paid, ItemPackSystem::GetFirstItemAmount(reward.Reward_Pack_Key));
  EXPECT_FALSE(window.IsActive());
  claim.Click();
  EXPECT_EQ(diamonds() - before, paid);
  screen.OnCloseUI();
  EXPECT_FALSE(Open().WindowUIDic[RankingUIManager::WindowEnum::Window_Stage_Reward].IsActive());
}

TEST_F(RankingTest, TheDailyRewardIsOfferedOnlyOnItsDay) {
  GetData::PlayerTitleData()->StageTierDailyRewardList->push_back(
      {.Today = DataManager::GetInstance().ServerDateTime.ToDateText(), .TierLevel = 1, .Ranking = 12});
  const SceneObject& window = Open().WindowUIDic[RankingUIManager::WindowEnum::Window_Stage_Reward];
  game->Run(200);
  EXPECT_TRUE(window.IsActive());
  game->Run(200);  // past midnight
  EXPECT_FALSE(window.IsActive());
}

TEST_F(RankingTest, TheButtonToALockedFightLeavesTheRankingsOpen) {
  RankingUIManager& screen = Open();
  Button& go = screen.ButtonUIDic[RankingUIManager::ButtonEnum::Button_Go_Content];
  go.Click();
  EXPECT_TRUE(screen.IsOpenUI()) << "the boss isn't unlocked yet";
  screen.OnTabChange(RankingUIManager::ButtonEnum::Tab_Tower);
  go.Click();
  EXPECT_FALSE(screen.IsOpenUI());
  EXPECT_TRUE(Screen<ContentTowerUIManager>().IsOpenUI());
}

TEST_F(RankingTest, EachTabListsItsPlayers) {
  using enum RankingUIManager::ButtonEnum;
  ReachStage(60);
  game->Run(125);
  RankingUIManager& screen = Open();
  const std::pair<RankingUIManager::ButtonEnum, LeaderboardEnum> tabs[] = {
      {Tab_PvP, Arena},   {Tab_Tower, Tower},         {Tab_Deal, Deal},
      {Tab_Stage, TierB}, {Tab_Button_Tier_S, TierS}, {Tab_Button_Tier_B, TierB}};
  for (const auto& [tab, board] : tabs) {
    SCOPED_TRACE(EnumName(board));
    screen.ButtonUIDic[tab].Tap();
    game->Run(2);
    const auto& players = RankingListRecordSystem::GetList(board);
    ASSERT_GT(players.size(), 4u);
    EXPECT_EQ(screen.AvatarSlotList[0].TextLegacyUIDic["Set_Nickname"].Get(), players[0].DisplayName);
    EXPECT_EQ(screen.RankingSlotList[0].TextLegacyUIDic["Set_Nickname"].Get(), players[3].DisplayName);
    EXPECT_EQ(screen.RankingSlotList[0].TextUIDic["Set_Ranking"].Get(), "4");
  }
  EXPECT_EQ(screen.TextUIDic["Set_My_Point"].Get(), "2-10");
  EXPECT_EQ(screen.TextUIDic["Set_My_Ranking"].Get(),
            std::to_string(RankingMyRankingRecordSystem::GetMyRanking(TierB)));
}

TEST_F(RankingTest, TheRewardsOfEachTierCanBeRead) {
  using enum RankingUIManager::ButtonEnum;
  RankingUIManager& screen = Open();
  screen.ButtonUIDic[Button_Stage_Reward_Guide].Tap();
  EXPECT_TRUE(screen.WindowUIDic[RankingUIManager::WindowEnum::Window_Stage_Reward_Guide].IsActive());
  const std::pair<RankingUIManager::ButtonEnum, std::string_view> tiers[] = {
      {Button_Reward_Tier_S, "Tier_3_Place_01"},
      {Button_Reward_Tier_A, "Tier_2_Place_01"},
      {Button_Reward_Tier_B, "Tier_1_Place_01"}};
  for (const auto& [button, first] : tiers) {
    screen.ButtonUIDic[button].Tap();
    const std::string& pack = StageSTO::GetInstance().StageTierRewardInfoDic.Find(first)->Reward_Pack_Key;
    EXPECT_EQ(screen.TierRewardSlotList[0].TextUIDic["Set_Reward_Amount"].Get(),
              std::to_string(ItemPackSystem::GetFirstItemAmount(pack)))
        << first;
  }
}

TEST_F(RankingTest, ASlowAnswerDoesNotChangeAnotherTab) {
  SetTrouble("GetLeaderboard", SimulatedFault::None, 5);
  RankingUIManager& screen = Open();
  EXPECT_TRUE(Screen<ServerLoadingUIManager>().IsOpenUI());
  game->Run(1);
  screen.OnTabChange(RankingUIManager::ButtonEnum::Tab_Stage);
  game->Run(20);
  EXPECT_FALSE(Screen<ServerLoadingUIManager>().IsOpenUI());
  EXPECT_TRUE(Notice().empty());
  using Row = RankingUISlot::TextEnum;
  EXPECT_EQ(screen.RankingSlotList.Count(), RankingListRecordSystem::GetList(TierB).size() - 3);
  EXPECT_NE(screen.RankingSlotList[0].TextUIDic[Row::Set_Point].Get().find('-'), std::string::npos)
      << "the tab must list stages, not damage";
}

}  // namespace
}  // namespace Tessera
