// The summon screen: a card for each pool, with its draws and, for gear, its level and the rewards for its
// levels.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

namespace Tessera {

class GachaInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaInventorySlotUI";
  WIDGETS(ButtonEnum, Ad_Gacha_Button, Gacha_Button_Type_1, Gacha_Button_Type_2, Gacha_Button_Type_3,
          Gacha_Guide_Button, Button_Level_Reward)
  WIDGETS(TextEnum, Set_Slot_Title, Set_Gacha_Count_Ad, Set_Ad_Daily_Count, Set_Ad_Timer,
          Set_Gacha_Count_Type_1, Set_Gacha_Need_Item_Count_Type_1, Set_Gacha_Count_Type_2,
          Set_Gacha_Need_Item_Count_Type_2, Set_Gacha_Count_Type_3, Set_Gacha_Need_Item_Count_Type_3,
          Set_Gacha_Level, Set_Gacha_Gauge_Count)
  WIDGETS(ImageEnum, Set_Hall, Set_Item_Icon, Set_Gacha_Need_Item_Icon_Type_1,
          Set_Gacha_Need_Item_Icon_Type_2, Set_Gacha_Need_Item_Icon_Type_3, Set_Gacha_Gauge_Fill)
  WIDGETS(WindowEnum, Window_Gacha_Level)
  WIDGETS(GetObjectEnum, Get_Ad_Gacha_Wait)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string GachaKey;

 private:
  void ShowGauge();
  Routine CountDown();
  RoutineHandle countDown_;
};

class GachaInventoryLevelRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaInventoryLevelRewardSlotUI";
  WIDGETS(ButtonEnum, Button_Claim)
  WIDGETS(TextEnum, Set_Clear_Level, Set_Item_Amount_1, Set_Item_Amount_2)
  WIDGETS(ImageEnum, Set_Item_Frame_1, Set_Item_Icon_1, Set_Item_Frame_2, Set_Item_Icon_2)
  WIDGETS(GetObjectEnum, Get_Lock, Get_Can_Claim_Panel)

  void Show(std::string_view levelRewardKey);

  std::string GachaLevelRewardKey;
};

class GachaInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Back_Wall, Button_Win_Level_Reward_Close)
  WIDGETS(TextEnum, Set_Lang_Gacha_Inventory_UI_Title, Set_Lang_Gacha_Inventory_UI_Win_Level_Reward_Title)
  WIDGETS(SlotContentEnum, Slot_Content_Gacha, Slot_Content_Level_Reward)
  WIDGETS(WindowEnum, Window_Level_Reward)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnRefreshSlots();
  void OnNewDay() { OnRefreshSlots(); }
  void OnOpenLevelRewardWindowUI(std::string_view gachaKey);
  void OnCloseLevelRewardWindowUI() { levelRewards_.Close(); }

  OrderedMap<std::string, GachaInventorySlotUIEntity*> GachaSlotEntityDic;
  SlotList<GachaInventoryLevelRewardSlotUIEntity> LevelRewardSlots;

 private:
  void ShowLevelRewards(std::string_view gachaKey);
  ScreenWindow levelRewards_;
};

}  // namespace Tessera
