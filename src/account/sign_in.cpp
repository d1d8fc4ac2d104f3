#include "account/sign_in.h"

#include "account/server_records.h"
#include "account/user_manager.h"
#include "core/managers/data_manager.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "services/firebase_auth.h"

namespace Tessera {

std::string UserLoginProcessSystem::GetAutoLoginType() const {
  return "Guest";
}

void UserLoginProcessSystem::OnLoginStart(LoginEnum, bool) {
  IsFailed = false;
  FirebaseAuth().SignInAnonymously([this](const Answer<std::string>& answer) {
    IsFailed = !answer.IsDone();
    if (IsFailed) return;
    DataManager::GetInstance().FirebaseAuthId = answer.value;
    UserManager::GetInstance().PlayfabLoginAnonymousSys.OnStartPlayfabAnonymouseLoginThenComplete(
        answer.value);
  });
}

void UserPlayfabLoginAnonymousSystem::OnStartPlayfabAnonymouseLoginThenComplete(std::string customId) {
  PlayFab().LoginWithCustomID({customId, true, true}, [](const Answer<LoginResult>& answer) {
    UserManager::GetInstance().loginProcessSys.IsFailed = !answer.IsDone();
    if (!answer.IsDone()) return LogError("the back end refuses the login: " + answer.error.Report);
    DataManager& data = DataManager::GetInstance();
    data.PlayfabContainerUse->LoginResultUse = answer.value;
    data.PlayfabContainerUse->PlayerEntityId = answer.value.EntityId;
    data.IsDoneLogin = true;
    data.LastPlayfabLoginDateTime = GameClock().DeviceTime();
  });
}
void UserPlayfabLoginAnonymousSystem::OnRetryPlayfabAnonymousLogin() {}

void UserDuplicateSystem::OnStartDuplicateListener() {}
bool UserTermSystem::IsTermsAgree() const {
  return true;
}
void UserInfoRecordSystem::OnCheckSetGuestUser() {}

}  // namespace Tessera
