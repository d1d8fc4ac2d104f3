#include "stats/battle_data_wait.h"

#include "core/screens/ui_manager.h"
#include "mainscreen/top_info.h"
#include "stats/player_battle_data.h"

namespace Tessera {

void UpdateWaitBattleDataSystem::OnStartWaitStack() {
  RestartRoutine(watch_, Watch());
}

Routine UpdateWaitBattleDataSystem::Watch() {
  for (;;) {
    co_await Seconds(2);
    if (!WaitStackBattleData && !WaitStackBattlePower) continue;
    if (WaitStackBattleData) {
      StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
      WaitStackBattleData = false;
    } else {
      WaitStackBattlePower = false;
    }
    Screen<TopInfoUIManager>().BattlePowerUISys.OnPowerTextUpdate();
  }
}

}  // namespace Tessera
