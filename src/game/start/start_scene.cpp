#include "game/start/start_scene.h"

#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/push.h"
#include "account/requests_to_player.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "account/signin/login_screen.h"
#include "account/title/server_select.h"
#include "account/title/title_data.h"
#include "account/title/title_news.h"
#include "account/user_manager.h"
#include "core/data/custom_log.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/add_screen.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "core/text/language_table.h"
#include "engine/canvas/layouts.h"
#include "engine/canvas/platform.h"
#include "engine/run_data.h"
#include "engine/scene_loader.h"
#include "engine/scene_object.h"
#include "game/back_key.h"
#include "game/network_check.h"
#include "game/screen_table.h"
#include "game/start/manager_start.h"
#include "services/server_records.h"
#include "social/nickname_screen.h"
#include "social/nicknames.h"
#include "social/ranking/boards.h"

namespace Tessera {

namespace {

constexpr double kLongestAnswer = 20;   // seconds to wait for the news
constexpr double kLongestSignIn = 120;  // seconds; the player may be typing a password

AskPlayer AskToRetryProvider() {
  return {GetWord::Key("Lang_Default_Notice"), GetWord::Key("Lang_Login_UI_Refused_Desc"),
          GetWord::Key("Lang_Default_Retry"), GetWord::Key("Lang_Login_UI_Refused_Choose")};
}

}  // namespace

void StartScene::OnStart() {
  StartRoutine(Run(), *this);
}

Routine StartScene::Run() {
  SceneObject& title = Layouts::Create(LoadingUIManager::kLayout);
  title.Add<MainUISettingComponent>();
  loading_ = &title.Add<LoadingUIManager>();
  loading_->OnInit();
  loading_->OnOpenUI();
  co_await NextFrame();

  DataManager& data = DataManager::GetInstance();
  data.CurrentMarket = market_;
  co_await Ended(StartRoutine(InitManagers(), *this));

  if (!LanguageSTO::IsLoaded()) {
    // This text is in the code, because the table with the game's texts couldn't be loaded.
    co_await AskPlayer("Notice",
                       "Some of the game's files are damaged.\n"
                       "Please install it again.\nProgress in a linked account is safe.",
                       "Quit", "");
    QuitProgram();
    co_return;
  }
  if (!SaveLoadManager::GetInstance().ClientPlayerDataLoadSys.IsReady()) {
    co_await ShowErrorAndQuit("Lang_Loading_UI_Files_Missing");
    co_return;
  }

  SoundManager::GetInstance().PlaySys.OnBGMPlayLoop("Sound_Menu_Intro", 1);
  loading_->OnSetVersion();
  loading_->OnSetGaugeText("Lang_Loading_UI_Step_Internet");
  RunData<NetworkCheckSystem>().OnCheckNetworkConnectedAndStop(/*isStart=*/true);
  co_await Until([&] { return RunData<NetworkCheckSystem>().IsNetworkConnected(); });

  loading_->OnSetGaugeText("Lang_Loading_UI_Step_Login");
  loading_->OnSetGaugeAmountFill(1);
  co_await Ended(StartRoutine(SignIn(), *this));
  co_await Until([&] { return data.IsDoneLogin; });  // if the player quits, the start ends here

  SystemGDPRAgreeSystem::OnFirstCheck();
  loading_->OnSetGaugeText("Lang_Loading_UI_Step_Agree");
  co_await Ended(StartRoutine(AgreeToTerms(), *this));

  loading_->OnSetGaugeText("Lang_Loading_UI_User_Info_Load");
  SaveLoadManager::GetInstance().CompareServerClientUserInfoSys.OnCompareData();
  co_await Until([&] { return data.IsDoneLoadUserInfoData; });
  co_await Ended(StartRoutine(NameAccount(), *this));

  ServerManager& server = ServerManager::GetInstance();
  loading_->OnSetGaugeText("Lang_Loading_UI_Server_Data_Load");
  StartRoutine(RetryUntilDone(server.ServerInfoLoadSys,
                              [](ServerInfoLoadSystem& request) { request.OnLoadServerInfo(); }),
               *this);
  co_await Until([&] { return server.ServerInfoLoadSys.IsComplete; });
  if (data.CurrentMarket == BuildMarketEnum::AppStore)
    ServerAppleReviewVersionSystem::OnCheckSetReviewVersionTutorialOff();

  loading_->OnSetGaugeText("Lang_Loading_UI_News_Load");
  server.TitleNewsSys.OnLoadWaitNews();
  co_await UntilOrTimeout([&] { return server.TitleNewsSys.IsComplete; }, kLongestAnswer);

  Screen<NewsPopupUIManager>().OnOpenUI();  // stays open above the choice of a game server

  // If the operator has closed the game or this version is too old, the start ends here with a notice.
  loading_->OnSetGaugeText("Lang_Loading_UI_Server_Connection_Check");
  RunData<GameConnectionSystem>().OnWaitConnectionCheck();
  co_await Until([&] { return RunData<GameConnectionSystem>().IsComplete; });
  loading_->OnSetGaugeText("Lang_Loading_UI_Market_Version_Check");
  RunData<MarketVersionSystem>().OnWaitMarketVersionCheck();
  co_await Until([&] { return RunData<MarketVersionSystem>().IsComplete; });

  loading_->OnSetGaugeText("Lang_Loading_UI_Step_Server_Select");
  co_await Ended(StartRoutine(ChooseServer(), *this));

  loading_->OnSetGaugeText("Lang_Loading_UI_Step_Player_Data");
  SaveLoadManager::GetInstance().CompareServerClientPlayerDataSys.OnCompareData();
  co_await Until([&] { return data.IsDoneLoadPlayerData; });

  StageRankingListLoadSystem.OnLoadWait();
  co_await Until([] { return StageRankingListLoadSystem.IsLoadComplete(); });
  FinishStart();
  GameScenes().OpenAfterFrame("Play");
}

Routine StartScene::InitManagers() {
  loading_->OnSetGaugeAmountFill(.1);
  RunData<StringFilterSystem>().SetFilterList();
  UIManager::GetInstance().Object().Add<UpdateAndroidBackKeyCheckSystem>();
  for (const ManagerStart& manager : FeatureManagers()) {
    // Lets a frame pass between groups of managers, so that the gauge can move.
    if (manager.gauge > 0) {
      co_await NextFrame();
      loading_->OnSetGaugeAmountFill(manager.gauge);
    }
    manager.init();
  }
  co_await NextFrame();
  LanguageSystem::OnSetUseLanguage();
  UseLanguage(RunData<GetDataRealTime>().LanguageUse);
  co_await Ended(StartRoutine(CreateScreens(), *this));
  DataManager::GetInstance().IsDoneManagerInit = true;
  loading_->OnSetGaugeAmountFill(.6);
}

// Signs in with the provider of the last sign-in, because another provider leads to another account. If there
// was no last sign-in, the player chooses a provider. After a refused sign-in, all players except guests can
// also choose one.
Routine StartScene::SignIn() {
  DataManager& data = DataManager::GetInstance();
  UserLoginProcessSystem& login = UserManager::GetInstance().loginProcessSys;
  if (const auto last = EnumFromName<LoginEnum>(login.GetAutoLoginType())) {
    CustomLog::DevelopWarning("autoLoginType : " + login.GetAutoLoginType());
    while (true) {
      login.OnLoginStart(*last, true);
      co_await UntilOrTimeout([&] { return data.IsDoneLogin || !login.IsRunning; }, kLongestSignIn);
      if (data.IsDoneLogin) co_return;
      if (login.IsRefused && *last != LoginEnum::Guest) {  // a guest's account has no other provider
        if (!co_await AskToRetryProvider()) break;
      } else if (!co_await RetryOrQuit()) {
        co_return;
      }
    }
  }
  LoginUIManager& screen = AddScreen<LoginUIManager>(Layouts::Create(LoginUIManager::kLayout));
  screen.OnInit();
  screen.OnOpenUI();
  co_await Until([&] { return data.IsDoneLogin; });
  screen.Object().Destroy();
}

// Asks players who read Korean to accept the terms, once on each device.
Routine StartScene::AgreeToTerms() {
  if (RunData<GetDataRealTime>().LanguageUse != "Korean" || UserTermSystem::IsTermsAgree()) {
    PushSystem::OnStartAgree();
    co_return;
  }
  TermsAgreeUIManager& screen = Layouts::Create(TermsAgreeUIManager::kLayout).Add<TermsAgreeUIManager>();
  screen.OnOpenUI();
  co_await Until([] { return DataManager::GetInstance().IsDoneTermsAgree; });
  screen.Object().Destroy();
}

// Does nothing if the player already has a nickname. Otherwise takes the nickname that the server knows or,
// if it knows none, asks the player for one.
Routine StartScene::NameAccount() {
  if (GetData::UserInfo()->NicknameChangeCount > 0) co_return;
  const auto& profile = RunData<PlayfabContainer>().LoginResultUse.PlayerProfile;
  if (profile && !IsBlank(profile->DisplayName.value_or(""))) {
    CustomLog::DevelopWarning("the server knows the name, this device doesn't");
    NicknameSystem::OnGetServerDisplayNickname();
  } else {
    Screen<NicknameChangeUIManager>().OnOpenUI(/*isStart=*/true);
    co_await Until([] { return Screen<NicknameChangeUIManager>().isSetComplete; });
    CustomLog::DevelopWarning("the first name is set");
  }
  SaveLoadManager::GetInstance().ServerUserInfoSaveSys.Save();
  ServerManager::GetInstance().UserLanguageSetSys.OnSetProfileLanguage();
}

Routine StartScene::ChooseServer() {
  ServerSelectUIManager& screen =
      Layouts::Create(ServerSelectUIManager::kLayout).Add<ServerSelectUIManager>();
  screen.OnInit();
  screen.OnOpenUI();
  co_await Until([] { return DataManager::GetInstance().IsDoneServerSelected; });
  // A second finger may have opened the list in the same step. The back key would still try to close it.
  screen.OnCloseWindowList();
  screen.Object().Destroy();
}

void StartScene::FinishStart() {
  UserManager::GetInstance().DuplicateSys.OnStartDuplicateListener();
  if (RunData<AppSystem>().IsFirstInstall()) {
    ServerManager::GetInstance().UserLanguageSetSys.OnSetProfileLanguage();
  } else {
    NicknameSystem::OnGetServerDisplayNickname();
  }
  UserInfoRecordSystem::OnCheckSetGuestUser();
  RunData<AppSystem>().OnAppStartCountPlus();
}

}  // namespace Tessera
