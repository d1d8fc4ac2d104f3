#include "account/signin/sign_in.h"

#include "account/server_manager.h"
#include "account/signin/login_screen.h"
#include "account/user_manager.h"
#include "core/data/custom_log.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "services/server_records.h"

namespace Tessera {

std::string UserLoginProcessSystem::GetAutoLoginType() const {
  const std::string stored = PlayerPrefsSystem::GetLoginTypeString();
  return EnumFromName<LoginEnum>(stored) ? stored : "";
}

void UserLoginProcessSystem::OnLoginStart(LoginEnum loginType, bool isAutoLogin) {
  IsRunning = true;
  IsRefused = false;
  UserManager& users = UserManager::GetInstance();
  switch (loginType) {
    case LoginEnum::GooglePlayService:
      return users.FirebaseLoginByGooglePlayServiceSys.OnStartLogin();
    case LoginEnum::Facebook:
      return users.FirebaseLoginByFacebookSys.OnStartLogin();
    case LoginEnum::GameCenter:
      return users.FirebaseLoginByGameCenterSys.OnStartLogin();
    case LoginEnum::Apple:
      return users.FirebaseLoginByAppleSys.OnStartLogin();
    case LoginEnum::Guest:
      return users.FirebaseLoginByGuestSys.OnStartLogin(isAutoLogin);
  }
  Alert::FlowNotice::Text("OnLoginStart Fault");
  OnLoginCancel();
}

void UserLoginProcessSystem::OnLoginCancel(bool isRefused) {
  IsRunning = false;
  IsRefused = isRefused;
  if (LoginUIManager* screen = FindScreen<LoginUIManager>()) screen->OnLoginCancel();
}

void UserPlayfabLoginAnonymousSystem::OnStartPlayfabAnonymouseLoginThenComplete(std::string customId) {
  PlayFab().LoginWithCustomID({customId, true, true}, [customId](const Answer<LoginResult>& answer) {
    // The player may have signed in with another provider since.
    if (customId != DataManager::GetInstance().FirebaseAuthId) return;
    if (!answer.IsDone()) {
      CustomLog::ErrorStop("Playfab Login Fail : " + answer.error.Report);
      return UserManager::GetInstance().loginProcessSys.OnLoginCancel();
    }
    LogInfo(answer.value.NewlyCreated ? "the account is new" : "the account is known");
    DataManager& data = DataManager::GetInstance();
    RunData<PlayfabContainer>().LoginResultUse = answer.value;
    RunData<PlayfabContainer>().PlayerEntityId = answer.value.EntityId;
    data.IsDoneLogin = true;
    data.LastPlayfabLoginDateTime = GameClock().DeviceTime();
  });
}

void UserPlayfabLoginAnonymousSystem::OnRetryPlayfabAnonymousLogin() {
  constexpr double kSessionSeconds = 10 * 3600;
  DataManager& data = DataManager::GetInstance();
  if (data.LastPlayfabLoginDateTime.AddSeconds(kSessionSeconds) > GameClock().DeviceTime()) return;
  PlayFab().LoginWithCustomID({data.FirebaseAuthId}, [](const Answer<LoginResult>& answer) {
    if (!answer.IsDone()) return CustomLog::DevelopWarning("Playfab Login Fail " + answer.error.Report);
    ServerManager::GetInstance().EventLogSys.OnRetryLogin();
    DataManager::GetInstance().LastPlayfabLoginDateTime = GameClock().DeviceTime();
  });
}

}  // namespace Tessera
