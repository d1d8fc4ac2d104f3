#include "shop/ad_rewards.h"

#include <utility>

#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "quests/quest_tracker.h"
#include "services/rewarded_ads.h"

namespace Tessera {

namespace {

struct AdShelf {
  bool isLoading = false;
};

void Load() {
  if (std::exchange(RunData<AdShelf>().isLoading, true)) return;
  RewardedAds().Load(SettingSTO::GetInstance().AdmobAndroidId,
                     [](const Answer<Accepted>&) { RunData<AdShelf>().isLoading = false; });
}

void OnClosed(const Answer<Accepted>& answer) {
  Screen<ServerLoadingUIManager>().OnCloseUI();
  SoundManager::GetInstance().VolumeSys.OnAllStopCancelSound();
  if (answer.IsDone()) {
    UpdateManager::GetInstance().AdShowCompleteEvent.OnStartAndClear();
    QuestTracker::Set(QuestConditionTargetEnum::Click_Ad_Count, 1, QuestAddType::Add);
  }
  if (answer.IsFailed()) CustomLog::ErrorStop("Admob Full Screen Error : " + answer.error.Report);
  Load();  // preloads the next advertisement
}

}  // namespace

void AdManager::OnShowAd(Action completeAction) {
  // Saves within about a second. Otherwise a player who quits the game could lose the reward, or get another
  // try at a random one.
  Action reward = [completeAction = std::move(completeAction)] {
    completeAction();
    SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  };
  if (RunData<GetDataRealTime>().IsAddPass) {
    Alert::FlowNotice::Key("Lang_Admob_System_Ad_Pass_Complete");
    return reward();
  }
  if (!RewardedAds().CanShow()) {
    Alert::FlowNotice::Key("Lang_Admob_System_Ad_Loading");
    return Load();
  }
  // Covers the game. Otherwise the player could ask for another advertisement, whose reward would replace
  // this one.
  Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  UpdateManager::GetInstance().AdShowCompleteEvent.OnReplaceEvent(std::move(reward));
  SoundManager::GetInstance().VolumeSys.OnAllStopSound();
  RewardedAds().Show(OnClosed);
}

}  // namespace Tessera
