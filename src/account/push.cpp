#include "account/push.h"

#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "services/messaging.h"

namespace Tessera {

void PushSystem::OnPushAgree() {
  CloudMessaging().SetTokenRegistrationOnInit(true);
  PlayerPrefsSystem::OnSetPushAgree(true);
  CloudMessaging().Subscribe(GetTopicName());
}

void PushSystem::OnPushDisagree() {
  CloudMessaging().SetTokenRegistrationOnInit(false);
  PlayerPrefsSystem::OnSetPushAgree(false);
  CloudMessaging().Unsubscribe(GetTopicName());
}

bool PushSystem::IsPushAgree() {
  return PlayerPrefsSystem::GetPushAgree();
}

void PushSystem::OnStartAgree() {
  if (!PlayerPrefsSystem::IsPushAnswered() || IsPushAgree()) OnPushAgree();
}

std::string PushSystem::GetTopicName() {
  return RunData<GetDataRealTime>().LanguageUse == "Korean" ? "Korea" : "Global";
}

}  // namespace Tessera
