#include "game/start/play_scene.h"

#include "account/server_manager.h"
#include "battle/stage/stage_start.h"
#include "core/events/moments.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "items/item_manager.h"
#include "stats/buff_manager.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr double kLongestAnswer = 20;

// Nothing that counts by time begins without the server's clock.
Routine FetchServerTime() {
  ServerServerTimeSystem& time = ServerManager::GetInstance().ServerTimeSys;
  while (true) {
    time.OnSetServerTime();
    co_await UntilOrTimeout([&] { return time.IsComplete || time.IsFailed; }, kLongestAnswer);
    if (DataManager::GetInstance().IsSetServerDateTime || !co_await RetryOrQuit()) co_return;
  }
}

}  // namespace

void PlayScene::OnStart() {
  StartRoutine(Run(), *this);
}

Routine PlayScene::Run() {
  DataManager& data = DataManager::GetInstance();

  Happened(Moment::PlayPrepares);
  StartRoutine(FetchServerTime(), *this);
  co_await Until([&] { return data.IsSetServerDateTime; });

  BuffManager::GetInstance().OnBuffEffectStart();

  // The reward for the time away is measured before the ticker moves the time of the last play.
  IdleRewardSystem& idleReward = ItemManager::GetInstance().IdleRewardSys;
  idleReward.OnStartCheck();
  co_await Until([&] { return idleReward.IsCheckComplete; });

  Happened(Moment::PlayStarts);
  data.IsPlaySceneLoadDone = true;
  co_await NextFrame();

  Happened(Moment::PlayRuns);
}

}  // namespace Tessera
