#include "core/events/battle_data_wait.h"

#include "core/screens/ui_manager.h"
#include "mainscreen/main_screens.h"
#include "stats/player_battle_data.h"
#include "stats/stat_manager.h"

namespace Tessera {

void UpdateWaitBattleDataSystem::OnStartWaitStack() {
  RestartRoutine(watch_, Watch());
}

Routine UpdateWaitBattleDataSystem::Watch() {
  for (;;) {
    co_await Seconds(2);
    if (!WaitStackBattleData && !WaitStackBattlePower) continue;
    if (WaitStackBattleData) StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
    WaitStackBattleData = WaitStackBattlePower = false;
    UIManager::GetInstance().TopInfoUIMgr->BattlePowerUISys.OnPowerTextUpdate();
  }
}

}  // namespace Tessera
