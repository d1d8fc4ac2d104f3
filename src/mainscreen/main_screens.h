// The screens of the main screen.
#pragma once

#include "core/screens/plain_screen.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/top_info.h"

namespace Tessera {

class WorldMapUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "WorldMapUI";
};
class PlayerInfoUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PlayerInfoUI";
};

}  // namespace Tessera
