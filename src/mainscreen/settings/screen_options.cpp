#include "mainscreen/settings/screen_options.h"

#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/preferences.h"
#include "items/popups/item_log.h"

namespace Tessera {

namespace {
constexpr std::string_view kDamage = "ScreenDamage", kItemLog = "ScreenGetItemLog";
}

void GameSettingScreenSystem::OnCheckStartScreen() {
  GetDataRealTime::IsShowDamage = GamePreferences().GetInt(kDamage, 1) != 0;
  GetDataRealTime::IsShowGetItemLog = GamePreferences().GetInt(kItemLog, 1) != 0;
}

void GameSettingScreenSystem::OnSetShowDamage(bool isShown) {
  GetDataRealTime::IsShowDamage = isShown;
  GamePreferences().SetInt(kDamage, isShown);
}

void GameSettingScreenSystem::OnSetShowGetItemLog(bool isShown) {
  GetDataRealTime::IsShowGetItemLog = isShown;
  GamePreferences().SetInt(kItemLog, isShown);
  GetItemListUIManager& log = Screen<GetItemListUIManager>();
  isShown ? log.OnOpenUI() : log.OnCloseUI();
}

}  // namespace Tessera
