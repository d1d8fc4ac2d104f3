// The top of the play screen: the player's card, and his gold and diamonds.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class TopInfoUIManager;

class TopInfoOnUIChangeSystem {
 public:
  explicit TopInfoOnUIChangeSystem(TopInfoUIManager& screen) : screen_(screen) {}
  void OnLevelTextChange();
  void OnNicknameUIUpdate();
  void OnSetClassIconUI();

 private:
  TopInfoUIManager& screen_;
};

class BattlePowerUISystem {
 public:
  explicit BattlePowerUISystem(TopInfoUIManager& screen) : screen_(screen) {}
  // Call after the hero's battle data has changed.
  void OnPowerTextUpdate();

 private:
  TopInfoUIManager& screen_;
};

// The player's card, which opens his profile, and the experience bar. Stays open once it has been opened.
class TopInfoUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "TopInfoUI";
  WIDGETS(ButtonEnum, Player_Info_Button)
  WIDGETS(TextEnum, Set_Level, Set_Nickname, Set_Battle_Power, Set_Exp)
  WIDGETS(ImageEnum, Set_User_Grade_Icon, Set_Portrait, Set_Hp_Gauge, Set_Exp_Gauge)
  WIDGETS(WindowEnum, Window_Profile)

  void OnInit();
  void OnOpenUI();
  void OnNicknameUpdate() { OnUIChangeSys.OnNicknameUIUpdate(); }

  TopInfoOnUIChangeSystem OnUIChangeSys{*this};
  BattlePowerUISystem BattlePowerUISys{*this};

 private:
  // Updates life, experience and portrait five times a second.
  Routine FollowPlayer();
  void ShowPlayer();
  RoutineHandle following_;
  int shownExp_ = -1;  // in thousandths of what the next level needs
};

// The player's gold and diamonds, with shortcuts to the Dungeon menu and the shop. Stays open once it has
// been opened.
class GoodsUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GoodsUI";
  WIDGETS(ButtonEnum, Button_Content, Button_Shop)
  WIDGETS(TextEnum, Set_Gold, Set_Diamond)

  void OnInit();
  void OnOpenUI() { SetActive(true); }
};

}  // namespace Tessera
