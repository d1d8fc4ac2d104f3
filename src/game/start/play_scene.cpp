#include "game/start/play_scene.h"

#include "account/title/server_time.h"
#include "core/events/moments.h"
#include "core/managers/data_manager.h"
#include "core/screens/black_wall.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "items/idle_reward.h"
#include "stats/buffs.h"

namespace Tessera {

void PlayScene::OnStart() {
  StartRoutine(Run(), *this);
}

Routine PlayScene::Run() {
  DataManager& data = DataManager::GetInstance();

  Happened(Moment::PlayPrepares);
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(0, 2, 0);
  // The steps below depend on the server's time.
  ServerLoadingUIManager& wait = Screen<ServerLoadingUIManager>();
  wait.OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  co_await Ended(StartRoutine(RetryServerTime(), *this));
  if (!data.IsSetServerDateTime) co_return;
  wait.OnCloseUI();

  BuffStartSystem::OnStartAllBuff();

  // Pays the reward for the time away, before the ticker starts and updates the time of the last play.
  IdleRewardSystem::OnStartCheck();

  Happened(Moment::PlayStarts);
  data.IsPlaySceneLoadDone = true;
  co_await NextFrame();

  Happened(Moment::PlayRuns);
}

}  // namespace Tessera
