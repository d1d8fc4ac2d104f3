#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/played_days.h"
#include "account/save_load_manager.h"
#include "account/signin/login_screen.h"
#include "account/title/server_select.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "game/game_fixture.h"
#include "game/network_check.h"
#include "game/pause.h"
#include "items/item_holdings.h"
#include "mainscreen/settings/game_setting.h"
#include "places.h"
#include "skills/skill_casting.h"
#include "social/nickname_screen.h"
#include "stats/stat_manager.h"

namespace Tessera {
namespace {

using Start = GameTest;
using LifeCycle = GameTest;

class Ticker : public GameTest {
 protected:
  // Returns the gold that the player receives for `seconds` in the background.
  int64_t GoldForAbsence(double seconds) {
    AppPauseSystem::OnApplicationPause(true);
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Gold");
    game->RunFrame(seconds);
    AppPauseSystem::OnApplicationPause(false);
    game->Run(.2);
    return ItemGetInventorySystem::GetItemAmount("Item_Gold") - before;
  }
};

bool IsPlaying() {
  return DataManager::GetInstance().IsPlaySceneLoadDone;
}

TEST_F(Start, LoadsTheSamePlayerEachTime) {
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(GetData::UserInfo()->AppStartCount, 1);
  EXPECT_EQ(GetData::Player()->PlayDays, 1);
  EXPECT_FALSE(GetData::PlayerTitleData()->LocalPostboxUseList->empty())
      << "a new player must get gifts by mail";
  GetData::PlayerTitleData()->Level = 7;
  game->Run(15);

  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(GetData::UserInfo()->AppStartCount, 2);
  EXPECT_EQ(GetData::PlayerTitleData()->Level, 7);
  game->Run(1);
  EXPECT_EQ(GetData::Player()->PlayDays, 2);
  EXPECT_EQ(questions, 0);
}

// Two fingers can start the game and open the list of servers in one step.
TEST_F(Start, TheBackKeyForgetsTheServerList) {
  game->Start();
  ASSERT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsDoneServerSelected; }, 60));
  auto* servers = GameScene().FindComponent<ServerSelectUIManager>();
  servers->OnOpenWindowList();
  ASSERT_TRUE(game->RunUntil(IsPlaying, 60));
  for (const Action& close : UIManager::GetInstance().AndroidBackButtonCloseSys.Stack())
    EXPECT_FALSE(close.IsOf(servers));
}

// Whichever of these requests fails, the game continues by itself or after asking the player. By default each
// request fails in one way. If LARKSPIRE_TROUBLES is set, each fails in four ways, both at the first start of
// a new player and at a later one.
TEST_F(Start, SurvivesAnyFailingRequest) {
  constexpr const char* kRequests[] = {"AuthenticateLocalPlayer",
                                       "SignInWithCredential",
                                       "SignInAnonymously",
                                       "LoginWithCustomID",
                                       "GetUserData",
                                       "UpdateUserData",
                                       "GetTitleData",
                                       "GetTitleNews",
                                       "GetTime",
                                       "SetProfileLanguage",
                                       "UpdateUserTitleDisplayName",
                                       "UpdatePlayerStatistics",
                                       "GetLeaderboard",
                                       "GetLeaderboardAroundPlayer",
                                       "FirestoreRead",
                                       "FirestoreTransaction",
                                       "FirestoreQuery",
                                       "FirestoreListen",
                                       "WritePlayerEvent",
                                       "ConsentInfo",
                                       "Subscribe",
                                       "StoreUnfinished",
                                       "LogEvent",
                                       "*"};
  constexpr std::pair<SimulatedFault, double> kFaults[] = {{SimulatedFault::Fail, 0},
                                                           {SimulatedFault::Lose, 0},
                                                           {SimulatedFault::Cancel, 0},
                                                           {SimulatedFault::None, 60}};
  const bool isAll = std::getenv("LARKSPIRE_TROUBLES");
  int starts = 0, asked = 0;
  for (const bool isFirst : isAll ? std::vector{true, false} : std::vector{false})
    for (const char* request : kRequests)
      for (const auto& [trouble, delay] : std::span(kFaults, isAll ? std::size(kFaults) : 1)) {
        SCOPED_TRACE(testing::Message()
                     << request << ", fault " << int(trouble) << (isFirst ? ", new player" : ""));
        game.reset();
        if (isFirst) std::filesystem::remove_all(folder_);
        Restart();
        SetTrouble(request, trouble, delay);
        questions = 0;
        game->Start();
        game->RunUntil([this] { return IsPlaying() || questions > 1; }, 60);
        const auto* login = FindScreen<LoginUIManager>();
        const auto* naming = FindScreen<NicknameChangeUIManager>();
        const bool isAskingByScreen = (login && login->IsOpenUI()) || (naming && naming->IsOpenUI());
        EXPECT_TRUE(IsPlaying() || questions > 0 || isAskingByScreen)
            << "the start hangs without asking the player";
        ++starts;
        asked += !IsPlaying();
        ClearTroubles();
        EXPECT_TRUE(game->RunUntil(IsPlaying, 60));
      }
  if (isAll) std::printf("%d starts, %d of them asked the player\n", starts, asked);
}

TEST_F(Start, ContinuesAlthoughTheDeviceSleepsRepeatedly) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  Restart();
  SetTrouble("*", SimulatedFault::None, 1.5);
  game->Start();
  for (int sleeps = 0; sleeps < 100 && !IsPlaying(); ++sleeps) {
    game->Run(1);
    game->RunFrame(600);
  }
  EXPECT_TRUE(IsPlaying());
  EXPECT_EQ(questions, 0) << lastQuestion;
}

TEST_F(Start, LoadsNoDocumentsIfATableIsMissing) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  namespace fs = std::filesystem;
  const fs::path damaged = folder_ / "content";
  fs::create_directories(damaged / "STO");
  for (const auto& part : fs::directory_iterator(kContentFolder))
    if (part.path().filename() != "STO") fs::create_symlink(part.path(), damaged / part.path().filename());
  for (const auto& table : fs::directory_iterator(kContentFolder + "/STO"))
    if (table.path().stem() != "SkillSTO")
      fs::create_symlink(table.path(), damaged / "STO" / table.path().filename());

  Restart(damaged);
  EXPECT_FALSE(game->StartToPlay());
  EXPECT_EQ(questions, 1);
  EXPECT_FALSE(DataManager::GetInstance().IsDoneLogin);
}

TEST_F(Start, WaitsForTheNetwork) {
  game->Start();
  game->RunFrame(GameSession::kFrame);
  bool isReachable = false;
  RunData<NetworkCheckSystem>().IsReachable = [&] { return isReachable; };
  EXPECT_FALSE(game->RunUntil(IsPlaying, 10));
  EXPECT_FALSE(game->engine.clock.IsStopped());
  isReachable = true;
  EXPECT_TRUE(game->RunUntil(IsPlaying, 10));
}

TEST_F(LifeCycle, RepeatedPausesLeaveNoRoutinesBehind) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  StageStartSystem::OnStart(StageEnum::None);  // no fight, because its routines would change the count
  game->Run(10);                               // until the routines of the start have ended
  const size_t before = game->engine.routines.Count();
  for (int i = 0; i < 10; ++i) {
    AppPauseSystem::OnApplicationPause(true);
    AppPauseSystem::OnApplicationPause(false);
    game->Run(1);
  }
  // Fewer routines would be wrong, too: the game might no longer save, for example.
  EXPECT_TRUE(game->RunUntil([&] { return game->engine.routines.Count() == before; }, 5));
}

// Changes to the player's strength only request a recalculation, which runs once for all of them.
TEST_F(LifeCycle, RecalculatesTheStrengthOnceForSeveralChanges) {
  ASSERT_TRUE(game->StartToPlay());
  StageStartSystem::OnStart(StageEnum::None);
  game->Run(5);
  double& power = WorldManager::GetInstance().PlayerEnt->BattleDataUse.BattlePower;
  const double real = std::exchange(power, 1);
  for (int change = 0; change < 5; ++change)
    StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
  game->RunFrame(GameSession::kFrame);
  EXPECT_EQ(power, 1);
  game->Run(2.1);
  EXPECT_EQ(power, real);
  power = 1;
  game->Run(4);
  EXPECT_EQ(power, 1) << "without a change, nothing is recalculated";
}

TEST_F(LifeCycle, RemembersWhetherSkillsAreCastAutomatically) {
  ASSERT_TRUE(game->StartToPlay());
  SkillAutoUseSystem::OnStartSkillAutoUse();
  for (bool isAuto : {true, false}) {
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    EXPECT_EQ(WorldManager::GetInstance().PlayerEnt->PlayerSkillCom->IsUseAutoSkill, isAuto);
    SkillAutoUseSystem::OnStopSkillAutoUse();
  }
}

TEST_F(LifeCycle, SavesAndQuitsToChangeTheLanguage) {
  ASSERT_TRUE(game->StartToPlay());
  GetData::PlayerTitleData()->Level = 9;
  Screen<GameSettingUIManager>().OnOpenUI();
  Screen<GameSettingUIManager>().ButtonUIDic[GameSettingUIManager::ButtonEnum::Button_Lang_Korean].Tap();
  Screen<NoticePopupUIManager>().ButtonUIDic[NoticePopupUIManager::ButtonEnum::Accept_Button].Tap();
  EXPECT_TRUE(game->RunUntil([] { return RunData<AppSystem>().IsQuitting(); }, 12));

  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(RunData<GetDataRealTime>().LanguageUse, "Korean");
  EXPECT_EQ(GetData::PlayerTitleData()->Level, 9);
}

TEST_F(LifeCycle, QuitsWithinSecondsIfTheServerDoesNotAnswer) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);  // until there is a save, which doesn't contain the progress below
  SetTrouble("*", SimulatedFault::Lose);
  AppSystem& app = RunData<AppSystem>();
  GetData::PlayerTitleData()->Level = 9;
  app.OnGameSaveAndQuit();
  app.OnGameSaveAndQuit();
  EXPECT_TRUE(game->RunUntil([&] { return app.IsQuitting(); }, 12));

  ClearTroubles();
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(GetData::PlayerTitleData()->Level, 9);
}

TEST_F(LifeCycle, LootOnTheGroundIsKeptWhenThePlayerLeaves) {
  ASSERT_TRUE(game->StartToPlay());
  // The second way is to switch to another app. The phone then ends the game.
  constexpr void (*kWays[])() = {[] { RunData<AppSystem>().OnWindowClosed(); },
                                 [] { AppPauseSystem::OnApplicationPause(true); }};
  for (const auto leave : kWays) {
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Ruby");
    RunData<GetDataRealTime>().DropItemQueue.push_back({.ItemKey = "Item_Ruby", .Amount = 5});
    game->RunFrame(GameSession::kFrame);
    leave();
    game->RunUntil([] { return RunData<AppSystem>().IsQuitting(); }, 2);
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Ruby"), before + 5);
  }
}

TEST_F(LifeCycle, SavingToTheServerBeforeQuittingIsRetriedUntilItSucceeds) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(15);
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  const int before = questions;
  Screen<GameSettingUIManager>().OnOpenUI();
  Screen<GameSettingUIManager>().ButtonUIDic["Button_Server_Save"].Tap();
  game->Run(8);
  EXPECT_GT(questions, before);
  EXPECT_FALSE(RunData<AppSystem>().IsQuitting());
  ClearTroubles();
  EXPECT_TRUE(game->RunUntil([] { return RunData<AppSystem>().IsQuitting(); }, 12));
}

TEST_F(LifeCycle, StopsAfterTheFourthFailedNetworkCheckInARow) {
  ASSERT_TRUE(game->StartToPlay());
  NetworkCheckSystem& network = RunData<NetworkCheckSystem>();
  const auto check = [&](bool isReachable) {
    network.IsReachable = [=] { return isReachable; };
    network.OnCheckNetworkConnectedAndStop(false);
    return game->engine.clock.IsStopped();
  };
  for (bool isReachable : {false, false, false, true, false, false, false}) EXPECT_FALSE(check(isReachable));
  EXPECT_TRUE(check(false));
}

TEST_F(Ticker, AdvancesTheServersTimeAndBeginsNewDays) {
  ASSERT_TRUE(game->StartToPlay());
  DataManager& data = DataManager::GetInstance();
  game->Run(1);
  const DateTime start = data.ServerDateTime;
  SetTrouble("GetTime", SimulatedFault::Fail);
  game->Run(60);
  EXPECT_EQ(SecondsBetween(start, data.ServerDateTime), 60);
  EXPECT_EQ(GetData::PlayerTitleData()->LastPlayDateTime, data.ServerDateTime);
  ClearTroubles();

  EXPECT_EQ(GetData::Player()->PlayDays, 1);
  const size_t gifts = GetData::PlayerTitleData()->LocalPostboxUseList->size();
  game->Run(8 * 60);  // past midnight
  EXPECT_EQ(GetData::Player()->PlayDays, 2);
  EXPECT_GT(GetData::PlayerTitleData()->LocalPostboxUseList->size(), gifts);
  EXPECT_EQ(GetData::Player()->TodayDate, "2026-03-06");
}

TEST_F(Ticker, RechargesHelpersAndSpinsDuringPlay) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  ContentPlayData& saved = *GetData::PlayerContentData();
  saved.HelperPoint = saved.SpinKingChargePoint = 0;
  saved.HelperLastPointSetDateTime = saved.SpinKingLastChargeDateTime =
      DataManager::GetInstance().ServerDateTime.AddDays(-1);
  game->Run(11);
  EXPECT_GT(saved.HelperPoint, 0);
  EXPECT_GT(saved.SpinKingChargePoint, 0);
}

TEST_F(Ticker, RemovesFutureDatesFromTheListOfDays) {
  ASSERT_TRUE(game->StartToPlay());
  auto& days = *GetData::PlayerTitleData()->NewDayList;
  days.push_back("2120-01-01");
  game->Run(10 * 60);  // past midnight
  EXPECT_EQ(GetData::Player()->PlayDays, 2);
  EXPECT_EQ(days.back(), "2026-03-06");
}

TEST_F(Ticker, PaysForTimeInTheBackgroundAndKeepsItsIntervals) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(20);
  const int64_t night = GoldForAbsence(8 * 3600);
  EXPECT_GT(night, 1'000'000);
  EXPECT_LT(GoldForAbsence(60), night / 100);

  // Interruptions don't restart the intervals: the server save comes after half an hour of play, the backup
  // after an hour, even if the player pauses every five minutes.
  const DateTime first = GetData::Player()->ServerVersionLastDateTime;
  for (int piece = 0; piece < 12; ++piece) {
    game->Run(310);
    GoldForAbsence(1);
  }
  EXPECT_GT(SecondsBetween(first, GetData::Player()->ServerVersionLastDateTime), 3000);
  EXPECT_FALSE(GetData::Player()->LastBackupDate.empty());
}

TEST_F(Ticker, PaysAnAbsenceOnceAlthoughAnOlderAnswerArrivesLast) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(20);
  SetTrouble("GetTime", SimulatedFault::None, 9);
  GoldForAbsence(60);
  ClearTroubles();
  const int64_t night = GoldForAbsence(8 * 3600);
  EXPECT_GT(night, 1'000'000);
  game->Run(10);  // the answer from before the night arrives
  EXPECT_LT(GoldForAbsence(60), night / 100);
}

TEST_F(Ticker, SendsANewGameAgainUntilTheServerAcceptsIt) {
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  ASSERT_TRUE(game->StartToPlay());
  game->Run(100);
  EXPECT_FALSE(SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.IsComplete);
  ClearTroubles();
  game->Run(60);
  EXPECT_TRUE(SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.IsComplete);
}

TEST_F(Ticker, KeepsTheListOfDaysShort) {
  ASSERT_TRUE(game->StartToPlay());
  auto& days = *GetData::PlayerTitleData()->NewDayList;
  days.assign(30, "2026-01-01");
  TimerNewDayRecordSystem::OnAddNewDay("2026-03-06");
  EXPECT_EQ(days.size(), 31u);
  TimerNewDayRecordSystem::OnAddNewDay("2026-03-07");
  EXPECT_EQ(days.size(), 21u);
  EXPECT_EQ(days.back(), "2026-03-07");
}

}  // namespace
}  // namespace Tessera
