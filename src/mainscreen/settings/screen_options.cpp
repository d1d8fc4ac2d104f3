#include "mainscreen/settings/screen_options.h"

#include "core/data/player_prefs_system.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/preferences.h"
#include "engine/run_data.h"
#include "items/popups/item_log.h"

namespace Tessera {

namespace {

constexpr std::string_view kDamage = EnumName(PlayerPrefsEnum::ScreenDamage),
                           kItemLog = EnumName(PlayerPrefsEnum::ScreenGetItemLog);

bool IsOn(std::string_view option) {
  if (!GamePreferences().Has(option)) GamePreferences().SetInt(option, 1);
  return GamePreferences().GetInt(option) != 0;
}

}  // namespace

void GameSettingScreenSystem::OnCheckStartScreen() {
  RunData<GetDataRealTime>().IsShowDamage = IsOn(kDamage);
  RunData<GetDataRealTime>().IsShowGetItemLog = IsOn(kItemLog);
}

void GameSettingScreenSystem::OnSetShowDamage(bool isShown) {
  RunData<GetDataRealTime>().IsShowDamage = isShown;
  GamePreferences().SetInt(kDamage, isShown);
}

void GameSettingScreenSystem::OnSetShowGetItemLog(bool isShown) {
  RunData<GetDataRealTime>().IsShowGetItemLog = isShown;
  GamePreferences().SetInt(kItemLog, isShown);
  GetItemListUIManager& log = Screen<GetItemListUIManager>();
  if (!isShown) return log.OnCloseUI();
  // Waits for the next stage, because the current one may hide the log.
  UpdateManager::GetInstance().StageChangeEvent.Add({&log, &GetItemListUIManager::OnOpenUI});
}

}  // namespace Tessera
