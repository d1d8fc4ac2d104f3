// The frame at the top of the play screen: who the player is and what the purse holds.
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
  // Called whenever the battle data have been computed anew.
  void OnPowerTextUpdate();

 private:
  TopInfoUIManager& screen_;
};

// The player's card, which opens the player's numbers, and the bar of experience. Once opened it stays.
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
  // Life and experience change with every blow, the portrait with another skin: they are looked at a few
  // times a second.
  Routine FollowPlayer();
  void ShowPlayer();
  RoutineHandle following_;
  int shownExp_ = -1;  // in thousandths
};

// The purse, with short ways to the contents and the shop. Once opened it stays.
class GoodsUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GoodsUI";
  WIDGETS(ButtonEnum, Button_Content, Button_Shop)
  WIDGETS(TextEnum, Set_Gold, Set_Diamond)

  void OnInit();
  void OnOpenUI() { SetActive(true); }
};

}  // namespace Tessera
