// The screens of the main screen.
#pragma once

#include "core/screens/plain_screen.h"
#include "mainscreen/battle_feedback.h"
#include "mainscreen/game_setting.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/stage_info.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/top_info.h"
#include "mainscreen/world_effect.h"

namespace Tessera {

class BattleBarUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BattleBarUI";
};
class PlayerBattleUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PlayerBattleUI";
};
class WorldMapUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "WorldMapUI";
};
class PlayerInfoUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PlayerInfoUI";
};
class PowerSaveModeUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PowerSaveModeUI";
};

}  // namespace Tessera
