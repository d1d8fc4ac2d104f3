#include "game/pause.h"

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/drops/monster_drops.h"
#include "core/managers/data_manager.h"
#include "game/timer_manager.h"

namespace Tessera {

void AppPauseSystem::OnApplicationPause(bool isPaused) {
  if (!DataManager::GetInstance().IsPlaySceneLoadDone) return;
  TimerSystem& ticker = TimerManager::GetInstance().TimerSys;
  ClientAutoSaveSystem& autoSave = SaveLoadManager::GetInstance().ClientAutoSaveSys;
  if (isPaused) {
    ticker.OnTimerStop();
    autoSave.OnStopAutoSave();
    ItemDropMonoUpdateSystem::OnGetAll();
    autoSave.OnManualSave();
  } else {
    ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
    ticker.OnTimerStart();
    autoSave.OnAutoSaveStart();
  }
}

}  // namespace Tessera
