#include "mainscreen/screen_options.h"

#include "core/managers/get_data_real_time.h"

namespace Tessera {

void GameSettingScreenSystem::OnCheckStartScreen() {}

void PowerSaveModeSystem::OnPowerSaveMode() {
  GetDataRealTime::IsPowerSaveMode = true;
}
void PowerSaveModeSystem::OnPowerSaveModeOff() {
  GetDataRealTime::IsPowerSaveMode = false;
}

}  // namespace Tessera
