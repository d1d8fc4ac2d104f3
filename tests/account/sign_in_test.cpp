#include "account/signin/sign_in.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "account/signin/login_screen.h"
#include "account/signin/providers.h"
#include "account/user_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/layouts.h"
#include "engine/files.h"
#include "engine/preferences.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "mainscreen/settings/game_setting.h"
#include "social/nickname_screen.h"
#include "social/nicknames.h"

namespace Tessera {
namespace {

class SignIn : public GameTest {
 protected:
  const std::string& PlayerId() { return GetData::UserInfo()->PlayfabId; }
  bool IsEnded() {
    return SaveLoadManager::GetInstance().IsSuperseded && game->engine.clock.IsStopped() &&
           Screen<NoticePopupUIManager>().IsFatal();
  }
  // Waits until everything is on disk. Otherwise the game could still write while the test changes the files.
  // Returns false if a write has failed.
  bool IsAllOnDisk() { return SaveLoadManager::GetInstance().Documents().Finish(); }
  ServiceOperator Operator() { return ServiceOperator(folder_ / "services.db"); }
};

// --- Providers

TEST_F(SignIn, OffersTheProvidersOfTheMarket) {
  ASSERT_TRUE(game->StartToPlay());
  using Button = LoginUIManager::ButtonEnum;
  const auto shown = [&](BuildMarketEnum market) {
    DataManager::GetInstance().CurrentMarket = market;
    auto& screen = Layouts::Create("LoginUI").Add<LoginUIManager>();
    screen.OnInit();
    screen.OnOpenUI();
    std::vector<Button> buttons;
    for (int i = 0; i < 5; ++i)
      if (screen.ButtonUIDic[Button(i)].IsActive()) buttons.push_back(Button(i));
    return buttons;
  };
  const std::vector<Button> google = {Button::Google_Login_Button, Button::Facebook_Login_Button};
  EXPECT_EQ(shown(BuildMarketEnum::GooglePlayStore), google);
  EXPECT_EQ(shown(BuildMarketEnum::OneStore), google);
  EXPECT_EQ(shown(BuildMarketEnum::AppStore),
            (std::vector{Button::Apple_Login_Button, Button::Game_Center_Login_Button}));
}

TEST_F(SignIn, EnablesTheButtonsAgainAfterAFailure) {
  for (const char* request : {"AuthenticateLocalPlayer", "SignInWithCredential", "LoginWithCustomID"}) {
    SCOPED_TRACE(request);
    Restart();
    GamePreferences().Remove("AutoLoginType");
    SetTrouble(request, SimulatedFault::Fail);
    game->SetSimulatedPlayer(false);
    game->Start();
    const auto screen = [] { return FindScreen<LoginUIManager>(); };
    ASSERT_TRUE(game->RunUntil([&] { return DataManager::GetInstance().IsDoneManagerInit && screen(); }, 20));
    Button& google = screen()->ButtonUIDic[LoginUIManager::ButtonEnum::Google_Login_Button];
    google.Click();
    EXPECT_FALSE(google.IsInteractable());
    EXPECT_TRUE(game->RunUntil([&] { return google.IsInteractable(); }, 20));
    ClearTroubles();
    game->SetSimulatedPlayer(true);
    EXPECT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsPlaySceneLoadDone; }, 60));
  }
}

TEST_F(SignIn, ARetryUsesTheSameProvider) {
  ASSERT_TRUE(game->StartToPlay());
  constexpr std::pair<const char*, SimulatedFault> kCases[] = {
      {"AuthenticateLocalPlayer", SimulatedFault::Fail},
      {"AuthenticateLocalPlayer", SimulatedFault::Cancel},
      {"SignInWithCredential", SimulatedFault::Fail},
      {"LoginWithCustomID", SimulatedFault::Fail}};
  for (const auto& [request, trouble] : kCases) {
    SCOPED_TRACE(request);
    Restart();
    SetTrouble(request, trouble);
    game->SetSimulatedPlayer(false);
    AskPlayer::SetAsker([this](const auto&, const auto& answer) {
      ClearTroubles();
      answer(true);
    });
    game->Start();
    EXPECT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsDoneLogin; }, 20));
    EXPECT_FALSE(FindScreen<LoginUIManager>())
        << "the player has to choose a provider again, and may open another account";
  }
}

TEST_F(SignIn, TwoSignInsAtOnceDoNotMixTheirAccounts) {
  // The first provider's login is answered either before the player is signed in with the second provider, or
  // after.
  for (const double loginDelay : {.5, 1.5}) {
    Restart();
    GamePreferences().Remove("AutoLoginType");
    game->SetSimulatedPlayer(false);
    game->Start();
    const auto screen = [] { return FindScreen<LoginUIManager>(); };
    ASSERT_TRUE(game->RunUntil([&] { return DataManager::GetInstance().IsDoneManagerInit && screen(); }, 20));
    Operator().SetTrouble("*", SimulatedFault::None, .5);
    Operator().SetTrouble("LoginWithCustomID", SimulatedFault::None, loginDelay);
    screen()->ButtonUIDic[LoginUIManager::ButtonEnum::Game_Center_Login_Button].Click();
    game->Run(.7);
    screen()->ButtonUIDic[LoginUIManager::ButtonEnum::Apple_Login_Button].Click();
    game->SetSimulatedPlayer(true);
    ASSERT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsPlaySceneLoadDone; }, 60));
    EXPECT_EQ(RunData<PlayfabContainer>().LoginResultUse.PlayFabId, PlayerId()) << loginDelay;
  }
}

TEST_F(SignIn, KoreanPlayersAcceptBothTermsOnce) {
  const auto terms = [] { return GameScene().FindComponent<TermsAgreeUIManager>(); };
  const auto start = [&] {
    GamePreferences().SetText("Language", "Korean");
    GamePreferences().SetText("AutoLoginType", "GooglePlayService");
    game->SetSimulatedPlayer(false);
    game->Start();
    game->RunUntil([&] { return terms() || DataManager::GetInstance().IsDoneLoadUserInfoData; }, 20);
  };
  start();
  ASSERT_TRUE(terms());
  for (const char* button : {"Use_Agree_Button", "Private_Agree_Button"}) {
    terms()->ButtonUIDic["Accept_Button"].Tap();
    game->Run(1);
    ASSERT_TRUE(terms()) << "not accepted yet: " << button;
    terms()->ButtonUIDic[button].Tap();
  }
  terms()->ButtonUIDic["Accept_Button"].Tap();
  game->Run(1);
  EXPECT_FALSE(terms());
  Restart();
  start();
  EXPECT_FALSE(terms());
}

TEST_F(SignIn, LinkingAGuestKeepsTheAccount) {
  GamePreferences().SetText("AutoLoginType", "Guest");
  ASSERT_TRUE(game->StartToPlay());
  const std::string guest = PlayerId();
  EXPECT_TRUE(RunData<GetDataRealTime>().IsGuestUser);

  for (const SimulatedFault trouble : {SimulatedFault::Fail, SimulatedFault::Lose}) {
    SetTrouble("LinkWithCredential", trouble);
    UserGuestAccountConnectSystem::OnAccountConnectProcess(LoginEnum::GooglePlayService);
    game->Run(2);
    EXPECT_TRUE(RunData<GetDataRealTime>().IsGuestUser);
    ClearTroubles();
    Restart();
    ASSERT_TRUE(game->StartToPlay());
    EXPECT_EQ(PlayerId(), guest) << "a failed or unconfirmed link mustn't change the account";
  }

  UserGuestAccountConnectSystem::OnAccountConnectProcess(LoginEnum::Apple);  // not offered in this market
  game->Run(2);
  EXPECT_TRUE(RunData<GetDataRealTime>().IsGuestUser);
  UserGuestAccountConnectSystem::OnAccountConnectProcess(LoginEnum::GooglePlayService);
  EXPECT_TRUE(game->RunUntil([] { return !RunData<GetDataRealTime>().IsGuestUser; }, 5));
  EXPECT_FALSE(Screen<GameSettingUIManager>()
                   .ButtonUIDic[GameSettingUIManager::ButtonEnum::Button_Account_Connect]
                   .IsActive());
  game->Run(15);

  Restart();
  EXPECT_EQ(UserManager::GetInstance().loginProcessSys.GetAutoLoginType(), "GooglePlayService");
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(PlayerId(), guest);
  EXPECT_FALSE(GetData::UserInfo()->IsGuestUser);
}

// --- Logins

TEST_F(SignIn, TheGameStopsWhenAnotherDeviceUsesTheAccount) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  EXPECT_FALSE(IsEnded());
  const int savedVersion = GetData::Player()->Version;

  // The login document now has another device's key and a request to save. This game must ignore the request:
  // its save would overwrite the other device's progress.
  Firestore().Write("UserLogin", PlayerId(), {{"ForceSave", true}, {"AuthKey", "ofAnother1"}});
  game->Run(2);
  EXPECT_TRUE(IsEnded());
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnManualSave();
  EXPECT_EQ(GetData::Player()->Version, savedVersion);
}

TEST_F(SignIn, TheGameStopsWhenAnotherRunUsesTheSameAccountAndFolder) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(12);
  EXPECT_FALSE(IsEnded());
  EXPECT_TRUE(IsAllOnDisk());
  const std::filesystem::path documents = folder_ / "device/documents", away = folder_ / "away";
  std::filesystem::rename(documents, away);
  EXPECT_TRUE(WriteFileSafely(documents, "no folder"));
  game->Run(12);
  EXPECT_FALSE(IsAllOnDisk());
  std::filesystem::remove(documents);
  std::filesystem::rename(away, documents);

  const auto saved = ReadFile(documents / "PlayerData@3");
  const int savedVersion = GetData::Player()->Version;
  EXPECT_TRUE(WriteFileSafely(folder_ / "device" / ("run.of." + PlayerId()), "ofAnother1"));
  game->Run(12);
  EXPECT_TRUE(IsEnded());
  EXPECT_EQ(GetData::Player()->Version, savedVersion);
  game.reset();
  EXPECT_TRUE(ReadFile(documents / "PlayerData@3") == saved);
}

TEST_F(SignIn, TheGameContinuesWhenAnotherAccountUsesTheSameFolder) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(12);
  EXPECT_TRUE(IsAllOnDisk());
  const std::string own = folder_ / "device/documents/PlayerData@3";
  std::filesystem::rename(own, own + ".of." + PlayerId());  // a start with another account does this
  EXPECT_TRUE(WriteFileSafely(own, "the other's"));
  game->Run(12);
  EXPECT_TRUE(IsAllOnDisk());
  EXPECT_TRUE(ReadFile(own) == "the other's");

  const int savedVersion = GetData::Player()->Version;
  game.reset();
  for (const char* generation : {"", ".previous"}) std::filesystem::remove(own + generation);
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_GE(GetData::Player()->Version, savedVersion);
}

// If the game gave up after the first failed request, it would start without the progress that the other run
// hasn't sent yet.
TEST_F(SignIn, AsksAnotherRunForItsLastSaveOnceTheServerAnswers) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const std::string player = PlayerId();
  Firestore().Write("UserLogin", player, {{"AuthKey", "ofAnother1"}});
  game->Run(1);
  Restart();
  SetTrouble("FirestoreRead", SimulatedFault::Fail);
  game->Start();
  ASSERT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsDoneLogin; }, 20));
  game->Run(2);
  ClearTroubles();
  bool isAsked = false;
  EXPECT_TRUE(game->RunUntil(
      [&] {
        Firestore().Read("UserLogin", player,
                         [&](const auto& answer) { isAsked |= answer.value.Fields.Has("ForceSave"); });
        return isAsked;
      },
      5));
}

TEST_F(SignIn, LetsAnotherRunTakeOverOnlyAfterTheAccountIsSaved) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  Operator().SetTrouble("UpdateUserData", SimulatedFault::None, 2);
  const ServerUserInfoSaveSystem& account = SaveLoadManager::GetInstance().ServerUserInfoSaveSys;
  for (int change = 1; change <= 2; ++change) {
    GetData::UserInfo()->NicknameChangeCount = change;
    SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
    ASSERT_TRUE(game->RunUntil([&] { return account.IsRunning(); }, 3));
  }
  Firestore().Write("UserLogin", PlayerId(), {{"AuthKey", std::string()}, {"ForceSave", true}});
  bool hasGivenWay = false;
  EXPECT_TRUE(game->RunUntil(
      [&] {
        Firestore().Read("UserLogin", PlayerId(), [&](const auto& answer) {
          const FieldValue* isAsked = answer.value.Fields.Find("ForceSave");
          hasGivenWay |= isAsked && *isAsked == FieldValue(false);
        });
        return hasGivenWay;
      },
      20));
  EXPECT_TRUE(account.IsComplete);
}

TEST_F(SignIn, AnotherDeviceContinuesWhereThisOneEnds) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const int64_t rubies = ItemGetInventorySystem::GetItemAmount("Item_Ruby");
  GetData::PlayerTitleData()->Level = 9;
  RunData<GetDataRealTime>().DropItemQueue.push_back({.ItemKey = "Item_Ruby", .Amount = 5});
  game->RunFrame(GameSession::kFrame);
  // The tablet asks for the last save.
  Firestore().Write("UserLogin", PlayerId(), {{"AuthKey", std::string()}, {"ForceSave", true}});
  ASSERT_TRUE(game->RunUntil([this] { return IsEnded(); }, 20));
  Restart(kContentFolder, "tablet");
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(GetData::PlayerTitleData()->Level, 9);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Ruby"), rubies + 5) << "loot on the ground is lost";
}

TEST_F(SignIn, TheGameStopsWhenTheOperatorRemovesTheLogin) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  ASSERT_TRUE(Operator().RemoveLogin(PlayerId()));
  game->Run(2);
  EXPECT_TRUE(IsEnded());
}

TEST_F(SignIn, TheGameSavesWhenTheOperatorAsks) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const auto stillAsks = [&] {
    std::optional<bool> asks;
    Firestore().Read("UserLogin", PlayerId(),
                     [&](const auto& answer) { asks = answer.value.Fields.Has("ForceSave"); });
    game->RunUntil([&] { return asks.has_value(); }, 5);
    return asks.value_or(true);
  };
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  ASSERT_TRUE(Operator().SetLoginFlag(PlayerId(), "ForceSave", true));
  game->Run(5);
  EXPECT_TRUE(stillAsks());

  ClearTroubles();
  ASSERT_TRUE(Operator().SetLoginFlag(PlayerId(), "ForceSave", false));
  game->Run(2);
  ASSERT_TRUE(Operator().SetLoginFlag(PlayerId(), "ForceSave", true));
  game->Run(5);
  EXPECT_FALSE(stillAsks());
  EXPECT_FALSE(IsEnded());
}

TEST_F(SignIn, NicknameBansReachPlayersOnlineAndOffline) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const std::string player = PlayerId();
  for (const bool isAway : {false, true})
    for (const bool isBanned : {true, false}) {
      if (isAway) game.reset();
      ASSERT_TRUE(Operator().SetLoginFlag(player, "NicknameBan", isBanned));
      if (isAway) {
        Restart();
        ASSERT_TRUE(game->StartToPlay());
      }
      game->Run(3);
      NicknameChangeUIManager& window = Screen<NicknameChangeUIManager>();
      window.OnOpenUI(false);
      EXPECT_EQ(window.IsOpenUI(), !isBanned) << (isAway ? "offline" : "online");
      window.OnCloseUI();
    }
}

TEST_F(SignIn, ANicknameBanAndItsEndSurviveFailedRequests) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const std::string player = PlayerId();
  ASSERT_TRUE(Operator().SetLoginFlag(player, "NicknameBan", true));
  ASSERT_TRUE(Operator().RemoveLogin(player));  // before the game has noticed the ban
  game->Run(2);
  EXPECT_TRUE(IsEnded());
  SetTrouble("FirestoreRead", SimulatedFault::Fail);
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  EXPECT_TRUE(UserNicknameBanSystem::IsNicknameBan());

  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  ASSERT_TRUE(Operator().SetLoginFlag(player, "NicknameBan", false));
  game->Run(3);
  EXPECT_FALSE(UserNicknameBanSystem::IsNicknameBan());
  ClearTroubles();
  Restart(kContentFolder, "tablet");
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  EXPECT_FALSE(UserNicknameBanSystem::IsNicknameBan());
}

TEST_F(SignIn, RenewsTheLoginAfterTenHours) {
  ASSERT_TRUE(game->StartToPlay());
  DataManager& data = DataManager::GetInstance();
  const auto renewed = [&](double hoursAgo) {
    const DateTime before = data.LastPlayfabLoginDateTime =
        GameClock().DeviceTime().AddSeconds(-hoursAgo * 3600);
    UserPlayfabLoginAnonymousSystem::OnRetryPlayfabAnonymousLogin();
    game->Run(2);
    return data.LastPlayfabLoginDateTime != before;
  };
  EXPECT_FALSE(renewed(9.9));
  EXPECT_TRUE(renewed(10));
}

// --- Names

TEST_F(SignIn, RejectsNicknamesWithForbiddenCharactersOrWords) {
  const StringFilterSystem& filter = RunData<StringFilterSystem>();
  RunData<StringFilterSystem>().SetFilterList();
  for (const char* name : {"Robin", "a-b_c9", "용감한힣", "さくらー", "龍の々"})
    EXPECT_TRUE(IsNicknameWritable(name)) << name;
  for (const char* name : {"a b", "José", "🦊", "a\xe3", "<b>"})
    EXPECT_FALSE(IsNicknameWritable(name)) << name;
  EXPECT_TRUE(filter.IsStringFilterPassTrue("Robin"));
  EXPECT_FALSE(filter.IsStringFilterPassTrue("xxGameMASTERxx"));
}

}  // namespace
}  // namespace Tessera
