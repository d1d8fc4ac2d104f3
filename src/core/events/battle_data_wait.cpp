#include "core/events/battle_data_wait.h"

#include "stats/stat_manager.h"

namespace Tessera {

void UpdateWaitBattleDataSystem::OnStartWaitStack() {
  RestartRoutine(watch_, Watch());
}

Routine UpdateWaitBattleDataSystem::Watch() {
  for (;;) {
    co_await Seconds(2);
    if (WaitStackBattleData) {
      WaitStackBattleData = false;
      StatManager::GetInstance().PlayerBattleDataSetSys.OnSetPlayerBattleData();
    } else if (WaitStackBattlePower) {
      WaitStackBattlePower = false;
    }
  }
}

}  // namespace Tessera
