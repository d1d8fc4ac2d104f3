// The screen of the seven-day quests: a tab for each day, and the chests that open as more of the quests'
// rewards are claimed.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class SevenDayQuestTabSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SevenDayQuestTabSlotUI";
  WIDGETS(ButtonEnum, Button_Tab)
  WIDGETS(TextEnum, Set_Day)
  WIDGETS(GetObjectEnum, Get_Active, Get_Closed)
};

class SevenDayQuestListSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SevenDayQuestListSlotUI";
  WIDGETS(ButtonEnum, Claim_Button)
  WIDGETS(TextEnum, Set_Quest_Name, Set_Progress_Count, Set_Reward_Amount,
          Set_Lang_Seven_Day_Quest_List_Slot_UI_Claim_Button)
  WIDGETS(ImageEnum, Set_Progress_Gauge, Set_Reward_Ground, Set_Reward_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Layer_Claimed)

  void Show(std::string_view questKey);

  std::string QuestKey;
};

class SevenDayQuestBonusSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SevenDayQuestBonusSlotUI";
  WIDGETS(ButtonEnum, Button_Claim)
  WIDGETS(TextEnum, Set_Bonus_Point, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Ground, Set_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Particle, Get_Claimed_Layer)

  void Show(std::string_view bonusKey);

  std::string BonusKey;
};

class SevenDayQuestUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SevenDayQuestUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Button_All_Claim)
  WIDGETS(TextEnum, Set_Lang_Seven_Day_Quest_UI_Title, Set_Quest_Clear_Point, Set_Remain_Time,
          Set_Lang_Seven_Day_Quest_UI_Button_All_Claim)
  WIDGETS(SlotContentEnum, Slot_Content_Bonus, Slot_Content_Days, Slot_Content_Quest_List)
  WIDGETS(GetObjectEnum, Get_Bonus_Slider, Get_Quest_Scroll_View)

  void OnInit();
  // Stays closed once the time for the seven-day quests is over, and while the device's clock is wrong.
  void OnOpenUI();
  void OnCloseUI();
  void OnSelectTab(int day);
  void OnNewDay();
  void OnProgress();

  int SelectedTabDay = 0;  // kept while the screen is closed

  SlotList<SevenDayQuestTabSlotUIEntity> TabSlotList;  // starts with day 1
  SlotList<SevenDayQuestListSlotUIEntity> QuestSlotList;
  SlotList<SevenDayQuestBonusSlotUIEntity> BonusSlotList;

 private:
  void SetSlots();
  void OnClaimButtonClick(std::string_view questKey);
  void OnAllClaimButtonClick();
  void OnBonusButtonClick(std::string_view bonusKey);

  void OnRefreshUI();
  void OnRefreshBonusUI();

  std::vector<std::string> questKeys_;  // quests of the selected day, in the order shown
};

}  // namespace Tessera
