#include "account/signin/providers.h"

#include "account/signin/account_records.h"
#include "account/signin/sign_in.h"
#include "account/user_manager.h"
#include "core/data/custom_log.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "mainscreen/settings/game_setting.h"
#include "services/firebase_auth.h"

namespace Tessera {

namespace {

// The differences between the sign-in providers. The texts aren't translated. The error is appended to a text
// that ends with a space. An empty text isn't shown.
struct Provider {
  LoginEnum type;
  AuthProvider service;
  void (*remember)();
  std::string_view greeting;
  std::string_view refused;    // the provider didn't confirm the player, or he cancelled
  std::string_view cancelled;  // signing in to the account was cancelled
  std::string_view failed;     // signing in to the account failed
};

constexpr Provider kProviders[] = {
    {LoginEnum::GooglePlayService, AuthProvider::PlayGames,
     PlayerPrefsSystem::OnSetLoginCompleteByGooglePlayGame, "", "Login Failed", "", "Login Failed"},
    {LoginEnum::Facebook, AuthProvider::Facebook, PlayerPrefsSystem::OnSetLoginCompleteByFacebook,
     "Facebook Login", "Facebook User cancelled login", "Facebook Login was canceled.",
     "Facebook Login encountered an error: "},
    {LoginEnum::GameCenter, AuthProvider::GameCenter, PlayerPrefsSystem::OnSetLoginCompleteByGameCenter, "",
     "Login Failed", "", "Login Failed"},
    {LoginEnum::Apple, AuthProvider::Apple, PlayerPrefsSystem::OnSetLoginCompleteByApple, "",
     "Sign in with Apple failed ", "SignInWithCredentialAsync was canceled.",
     "SignInWithCredentialAsync encountered an error: "},
};

const Provider& ProviderOf(LoginEnum type) {
  for (const Provider& provider : kProviders)
    if (provider.type == type) return provider;
  return kProviders[0];
}

bool IsOffered(LoginEnum type) {
  const bool isOnApple = type == LoginEnum::GameCenter || type == LoginEnum::Apple;
  return isOnApple == (DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore);
}

void ShowNotice(std::string_view text, const std::string& reason = "") {
  if (!text.empty()) Alert::FlowNotice::Text(std::string(text) + (text.ends_with(' ') ? reason : ""));
}

void Log(std::string_view request, const Answer<std::string>& user) {
  CustomLog::DevelopWarning(std::string(request) + (user.IsNoRecord()
                                                        ? " was canceled."
                                                        : " encountered an error: " + user.error.Report));
}

// Remembers the provider for the next start and logs in to the back end as the given user.
void Enter(const std::string& userId, void (*remember)()) {
  if (DataManager::GetInstance().IsDoneLogin) return;  // another provider was faster
  DataManager::GetInstance().FirebaseAuthId = userId;
  remember();
  UserPlayfabLoginAnonymousSystem::OnStartPlayfabAnonymouseLoginThenComplete(userId);
}

void GiveUp(bool isRefused = false) {
  UserManager::GetInstance().loginProcessSys.OnLoginCancel(isRefused);
}

void FinishSignIn(const Provider& provider, const Answer<std::string>& user) {
  if (user.IsDone()) return Enter(user.value, provider.remember);
  Log("SignInWithCredentialAsync", user);
  ShowNotice(user.IsNoRecord() ? provider.cancelled : provider.failed, user.error.Report);
  GiveUp(user.IsNoRecord());
}

void FinishLink(const Provider& provider, const Answer<std::string>& user) {
  if (user.IsDone()) return UserGuestAccountConnectSystem::OnSuccessConnectCompleteProcess(provider.type);
  CustomLog::DevelopWarning("link: " + user.error.Report);
  UserGuestAccountConnectSystem::OnConnectLoginCancelAndNotice(
      user.IsNoRecord() ? LoginConnectFailEnum::ConnectCancel : LoginConnectFailEnum::ConnectFailed);
}

Routine SignInAsGuest(bool isAsked) {
  if (isAsked) {
    // Keep this variable: g++ 12 miscompiles a coroutine without variables if a condition has a co_await.
    const bool isAccepted = co_await AskPlayer(
        GetWord::Key("Lang_Default_Notice"), GetWord::Key("Lang_Login_UI_Guest_Notice_Desc"),
        GetWord::Key("Lang_Default_UI_Enter_Button"), GetWord::Key("Lang_Default_UI_Close"));
    if (!isAccepted) co_return GiveUp();
  }
  FirebaseAuth().SignInAnonymously([](const Answer<std::string>& user) {
    if (!user.IsDone()) {
      Log("SignInAnonymouslyAsync", user);
      return GiveUp();
    }
    UserInfoRecordSystem::OnSetStartGuestUser();
    Enter(user.value, PlayerPrefsSystem::OnSetLoginCompleteByGuest);
  });
}

}  // namespace

void UserFirebaseLoginSystem::OnStartLogin() {
  const Provider& provider = ProviderOf(type_);
  ShowNotice(provider.greeting);
  FirebaseAuth().AuthenticateLocalPlayer(provider.service, [&provider](const Answer<AuthCredential>& answer) {
    if (!answer.IsDone()) {
      ShowNotice(provider.refused, answer.error.Name + " " + answer.error.Report);
      return GiveUp(answer.IsNoRecord());
    }
    FirebaseAuth().SignInWithCredential(
        answer.value, [&provider](const Answer<std::string>& user) { FinishSignIn(provider, user); });
  });
}

void UserFirebaseLoginSystem::OnConnectLogin() {
  const Provider& provider = ProviderOf(type_);
  FirebaseAuth().AuthenticateLocalPlayer(provider.service, [&provider](const Answer<AuthCredential>& answer) {
    if (!answer.IsDone())
      return UserGuestAccountConnectSystem::OnConnectLoginCancelAndNotice(
          LoginConnectFailEnum::ConnectCancel);
    FirebaseAuth().LinkWithCredential(
        answer.value, [&provider](const Answer<std::string>& user) { FinishLink(provider, user); });
  });
}

void UserFirebaseLoginByGuestSystem::OnStartLogin(bool isAutoLogin) {
  RestartRoutine(asking_, SignInAsGuest(!isAutoLogin));
}

// --- Linking a guest's account

void UserGuestAccountConnectSystem::OnAccountConnectProcess(LoginEnum loginType) {
  if (!RunData<GetDataRealTime>().IsGuestUser || loginType == LoginEnum::Guest || !IsOffered(loginType))
    return;
  Screen<GameSettingUIManager>().OnCloseWindowAccountUI();
  Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  UserFirebaseLoginSystem(loginType).OnConnectLogin();
}

void UserGuestAccountConnectSystem::OnSuccessConnectCompleteProcess(LoginEnum loginType) {
  ProviderOf(loginType).remember();
  UserInfoRecordSystem::OnSetClearGuest();
  Screen<GameSettingUIManager>().ShowChoices();  // hides the button for linking the account
  Screen<ServerLoadingUIManager>().OnCloseUI();
}

void UserGuestAccountConnectSystem::OnConnectLoginCancelAndNotice(LoginConnectFailEnum reason) {
  if (reason != LoginConnectFailEnum::None) Alert::FlowNotice::Key("Lang_User_Login_Connect_Notice_Canceled");
  Screen<GameSettingUIManager>().OnOpenWindowAccountUI();
  Screen<ServerLoadingUIManager>().OnCloseUI();
}

}  // namespace Tessera
