// The tower's screen: the next floor with its monsters, and the neighbouring floors.
#pragma once

#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class ContentTowerSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentTowerSlotUI";
  WIDGETS(ButtonEnum, Button_Challenge)
  WIDGETS(TextEnum, Set_Floor_Level, Set_Floor_Name, Set_Reward_Amount,
          Set_Lang_Tower_Slot_UI_Button_Challenge)
  WIDGETS(ImageEnum, Set_Reward_Icon, Set_Monster_1, Set_Monster_2, Set_Monster_3)
  WIDGETS(GetObjectEnum, Get_Open_Background, Get_Close_Background, Get_Floor_Panel, Get_Reward_Panel)

  // A floor number below 1 shows only the tower's wall.
  void OnInit(int floorKey);

  int FloorKey = 0;

 private:
  void ShowMonsters();
};

class ContentTowerUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentTowerUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Button_Auto_Play)
  // The second label shows the text Lang_Content_Tower_UI_Button_Auto_Play, despite its name.
  WIDGETS(TextEnum, Set_Lang_Content_Tower_UI_Title, Set_Lang_Content_Dungeon_UI_Button_Auto_Play)
  WIDGETS(TabContentEnum, Tab_Content_List)
  WIDGETS(SlotContentEnum, Slot_Content_List)

  void OnInit();
  // If the tower is still locked, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();

  SlotList<ContentTowerSlotUIEntity> FloorSlotEntityList;  // highest floor first

 private:
  void OnAutoPlayButtonClick();
  void OnChallengeButtonClick(int floorKey);
};

}  // namespace Tessera
