// The player's full profile: name, equipment and battle stats, without temporary bonuses. The values are read
// when the screen opens.
#pragma once

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct BattleData;
struct PlayerStatUIRowData;

class PlayerInfoStatSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PlayerInfoStatSlotUI";
  WIDGETS(TextEnum, Set_Stat_Name, Set_Stat_Value)

  void Show(const PlayerStatUIRowData& row, const BattleData& battleData);
};

class PlayerInfoUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PlayerInfoUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Nickname_Change)
  WIDGETS(TextEnum, Set_Lang_Player_Info_UI_Title, Set_Nickname, Set_Lang_Player_Info_UI_Nick_Change,
          Set_Battle_Power)
  WIDGETS(GetObjectEnum, Get_Avatar)
  WIDGETS(ImageEnum, Set_Equip_Icon_Class, Set_Weapon_Frame, Set_Equip_Icon_Weapon, Set_Armor_Frame,
          Set_Equip_Icon_Armor, Set_Glove_Frame, Set_Equip_Icon_Glove, Set_Helmet_Frame,
          Set_Equip_Icon_Helmet)
  WIDGETS(SlotContentEnum, Slot_Content_Stat_List)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

 private:
  void ShowHero();
  void ShowNumbers();

  SlotList<PlayerInfoStatSlotUIEntity> stats_;
};

}  // namespace Tessera
