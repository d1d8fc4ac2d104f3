#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "account/title/server_notice.h"
#include "account/title/server_select.h"
#include "account/title/server_time.h"
#include "account/title/title_news.h"
#include "battle/stage/progress_records.h"
#include "contents/content_records.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/day_change.h"
#include "game/game_fixture.h"
#include "quests/quest_records.h"
#include "services/server_records.h"

namespace Tessera {
namespace {

using Title = GameTest;

// --- Game servers

TEST_F(Title, OffersTheServerThatSuitsThePlayer) {
  ASSERT_TRUE(game->StartToPlay());
  DataManager& data = DataManager::GetInstance();
  RunData<ServerInfoContainer>().ServerList = {
      {.ServerNo = 2, .IsOpen = true}, {.ServerNo = 7}, {.ServerNo = 3, .IsOpen = true}};
  auto& screen = Layouts::Create("ServerSelectUI").Add<ServerSelectUIManager>();
  screen.OnInit();
  const struct {
    int last;
    std::vector<PlayerServerInfoData> played;
    int offered;
  } cases[] = {
      {0, {}, 7},               // new players get the newest server
      {0, {{0}, {2}, {3}}, 3},  // the newest server that the player has used
      {2, {{2}, {3}}, 2},       // the server that the player used last
      {9, {{2}}, 2},            // the last server no longer exists
  };
  for (const auto& [last, played, offered] : cases) {
    GetData::UserInfo()->LastConnectServerNo = last;
    GetData::UserInfo()->PlayerServerInfoList = played;
    screen.OnOpenWindowSelect(0);
    EXPECT_EQ(data.UseServerNo, offered);
  }

  // A closed server can't be entered. The game remembers the server that the player has entered.
  data.IsDoneServerSelected = false;
  data.UseServerNo = 7;
  screen.OnStartButtonClick();
  EXPECT_FALSE(data.IsDoneServerSelected);
  screen.OnOpenWindowList();
  screen.OnServerSelectButtonClick(3);
  screen.OnStartButtonClick();
  EXPECT_TRUE(data.IsDoneServerSelected);
  EXPECT_EQ(GetData::UserInfo()->LastConnectServerNo, 3);
  EXPECT_TRUE(UserInfoCheckSystem::IsUseServer(3));
}

TEST_F(Title, TheServerListLeadsBackToTheStartButton) {
  ASSERT_TRUE(game->StartToPlay());
  RunData<ServerInfoContainer>().ServerList = {{.ServerNo = 71, .ServerName = "Oldest", .IsOpen = true},
                                               {.ServerNo = 72, .ServerName = "Mine", .IsOpen = true}};
  GetData::UserInfo()->LastConnectServerNo = 72;
  auto& screen = Layouts::Create("ServerSelectUI").Add<ServerSelectUIManager>();
  screen.OnInit();
  screen.OnOpenUI();
  const Button& start = screen.ButtonUIDic["Button_Start"];
  const auto offered = [&] {
    const bool isOffered = start.IsActive() && screen.WindowUIDic["Window_Select"].IsActive();
    return isOffered ? screen.TextUIDic["Set_Recommend_Server"].Get() : "";
  };
  EXPECT_EQ(offered(), "Mine");
  screen.ButtonUIDic["Button_List"].Tap();
  EXPECT_EQ(offered(), "");
  EXPECT_EQ(screen.ServerSlotList[0].TextUIDic["Set_Name"].Get(), "Mine") << "the last server comes first";
  screen.ButtonUIDic["Button_Back_Wall_Close"].Tap();
  EXPECT_EQ(offered(), "Mine") << "a tap next to the list changes nothing";
  screen.ButtonUIDic["Button_List"].Tap();
  screen.ServerSlotList[1].ButtonUIDic["Button_Select_Server"].Tap();
  EXPECT_EQ(offered(), "Oldest");
  EXPECT_EQ(DataManager::GetInstance().UseServerNo, 71);
}

TEST_F(Title, NobodyCanStartAGameThatTheOperatorHasClosed) {
  ServiceOperator services(folder_ / "services.db");
  ServerInfoContainer info = services.GetServerInfo();
  info.Connection = false;
  services.SetServerInfo(info);
  game->Start();
  EXPECT_FALSE(game->RunUntil([] { return DataManager::GetInstance().IsPlaySceneLoadDone; }, 10));
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsFatal());
}

TEST_F(Title, SeparateNetworkFailuresDoNotEndTheGame) {
  ASSERT_TRUE(game->StartToPlay());
  for (int failure = 0; failure < 3; ++failure) {
    for (const SimulatedFault trouble : {SimulatedFault::Fail, SimulatedFault::None}) {
      SetTrouble("GetTime", trouble);
      ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
      game->Run(.1);
    }
  }
  EXPECT_FALSE(Screen<NoticePopupUIManager>().IsFatal());
}

TEST_F(Title, RequiresTheMinimumGameVersion) {
  ASSERT_TRUE(game->StartToPlay());
  MarketVersionSystem version;
  for (const auto& [lowest, isAllowed] : {std::pair(0.f, true), {1.f, true}, {1.01f, false}}) {
    RunData<ServerInfoContainer>().AppVersion = lowest;
    version.OnWaitMarketVersionCheck();
    EXPECT_EQ(version.IsComplete, isAllowed) << lowest;
  }
}

// --- News

TEST_F(Title, ShowsTheNewsOfTheMarket) {
  ASSERT_TRUE(game->StartToPlay());
  ServiceOperator services(folder_ / "services.db");
  for (const auto& news : services.GetNews()) services.RemoveNews(news.Number);
  services.AddNews("[ios]Event", "for Apple");
  services.AddNews("Update", "for the others");
  DataManager& data = DataManager::GetInstance();
  for (const auto& [market, title] :
       {std::pair(BuildMarketEnum::AppStore, "Event"), {BuildMarketEnum::OneStore, "Update"}}) {
    data.CurrentMarket = market;
    ServerManager::GetInstance().TitleNewsSys.OnLoadWaitNews();
    game->Run(2);
    ASSERT_EQ(data.NewsList.size(), 1u);
    EXPECT_EQ(data.NewsList[0].Title, title);
  }

  // A tap on a title shows its text.
  NewsPopupUIManager& popup = Screen<NewsPopupUIManager>();
  data.NewsList.push_back({.Title = "Festival", .Body = "next week"});
  popup.OnOpenUI();
  for (const size_t chosen : {0, 1, 0}) {
    popup.NewsTabSlotList[chosen].ButtonUIDic["Button_Show"].Tap();
    EXPECT_EQ(popup.TextUIDic["Set_Heading"].Get(), data.NewsList[chosen].Title);
    EXPECT_EQ(popup.TextUIDic["Set_Description"].Get(), data.NewsList[chosen].Body);
  }
  popup.OnCloseUI();

  // If the news was loaded more than ten minutes before the popup opens, it is loaded again. If there is none
  // left, the popup stays closed, and the back key doesn't get an entry for it.
  popup.OnOpenUI();
  EXPECT_TRUE(popup.IsOpenUI());
  popup.OnCloseUI();
  for (const auto& news : services.GetNews()) services.RemoveNews(news.Number);
  game->Run(601);
  const size_t entries = UIManager::GetInstance().AndroidBackButtonCloseSys.Stack().size();
  popup.OnOpenUI();
  game->Run(2);
  EXPECT_FALSE(popup.IsOpenUI());
  EXPECT_EQ(UIManager::GetInstance().AndroidBackButtonCloseSys.Stack().size(), entries);
}

TEST_F(Title, RepeatsServerNoticesWhileAPopupIsOpen) {
  ASSERT_TRUE(game->StartToPlay());
  RunData<GetDataRealTime>().LanguageUse = "English";
  game->Run(5);
  Screen<NewsPopupUIManager>().OnOpenUI();
  ServerNoticeUIManager& banner = Screen<ServerNoticeUIManager>();
  ServiceOperator(folder_ / "services.db")
      .SetNotice(DataManager::GetInstance().UseServerNo, {.NoticeList = {{"하나", "One"}, {"둘", "Two"}},
                                                          .IsLoop = true,
                                                          .LoopWaitTime = 10,
                                                          .ShowTime = 5});
  ASSERT_TRUE(game->RunUntil([&] { return banner.IsOpenUI(); }, 3));
  SceneObject& strip = banner.WindowUIDic[ServerNoticeUIManager::WindowEnum::Window_Show];
  for (const bool isShown : {true, false, true}) {
    EXPECT_EQ(strip.IsActive() && !strip.IsVeiled(), isShown);
    game->Run(10.1);
  }
  EXPECT_EQ(banner.NoticeSlotList[1].TextUIDic[ServerNoticeSlotUIEntity::TextEnum::Set_Notice].Get(), "Two");
}

// --- Days

TEST_F(Title, ResetsDailyLimitsOnANewDay) {
  ASSERT_TRUE(game->StartToPlay());
  PlayerTitleData& title = *GetData::PlayerTitleData();
  QuestData& quests = *GetData::PlayerQuestData();
  ContentPlayData& contents = *GetData::PlayerContentData();
  DungeonPlayData& dungeon = contents.DungeonRecordDic->begin()->second;
  const int64_t freePlays = dungeon.DailyChargePoint;
  EXPECT_GT(freePlays, 0);
  const std::pair<const char*, int&> usedToday[] = {
      {"quest bonus", quests.DailyBonusPoint},
      {"blessings", title.ItemBuffList->front().DailyUseCount},
      {"hidden gifts", GetData::PlayerBuffData()->BuffHiddenDailyCount},
      {"quick loot", GetData::PlayerMainStageData()->QuickIdleRewardDailyCount},
      {"summons by advertisement", title.GachaCountUseList->front().GachaDailyAdCount},
      {"partner summons by advertisement", title.PetSummonCountList->emplace_back().AdSummonCount}};
  const auto useUp = [&] {
    for (const auto& [what, count] : usedToday) count = 3;
    dungeon.DailyChargePoint = 0;
    (*quests.DailyQuestDic)["quest"] = {.QuestKey = "quest", .QuestGoalLevel = 2, .IsClear = true};
    contents.GeneralBossRecordUseData->MyBestRecord = 100;
  };
  contents.GeneralBossRecordUseData->GeneralBossDealInsertDateInt = 202602;
  for (const double bossRecord : {0, 100}) {  // reset only when a new month has begun
    useUp();
    NewDateStartSystem::OnReSet();
    for (const auto& [what, count] : usedToday) EXPECT_EQ(count, 0) << what;
    EXPECT_EQ(dungeon.DailyChargePoint, freePlays);
    EXPECT_FALSE(quests.DailyQuestDic->Find("quest")->IsClear);
    EXPECT_EQ(quests.DailyQuestDic->Find("quest")->QuestGoalLevel, 2);
    EXPECT_EQ(contents.GeneralBossRecordUseData->MyBestRecord, bossRecord);
  }
}

}  // namespace
}  // namespace Tessera
