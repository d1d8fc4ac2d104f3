// The list of quests: daily quests and their chests on the first tab, achievements on the second.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "quests/new_icons.h"
#include "quests/quest_records.h"

namespace Tessera {

// Call when a quest has reached its goal. Shows the dots that lead to its reward, unless the list is open.
void ShowQuestDots(NewIconObjectEnum tab);

// A daily quest or an achievement.
class QuestListSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "QuestListSlotUI";
  WIDGETS(ButtonEnum, Claim_Button, Ad_Button)
  WIDGETS(TextEnum, Set_Quest_Name, Set_Quest_Level, Set_Progress_Count, Set_Reward_Amount,
          Set_Ad_Reward_Amount)
  WIDGETS(ImageEnum, Set_Reward_Ground, Set_Reward_Item_Icon, Set_Ad_Reward_Item_Icon, Set_Progress_Gauge,
          Set_Layer_Claimed)

  enum class State { Ready, Open, AdLeft, Done };

  // Without `adPack` there is no second reward for an advertisement.
  void OnInit(std::string_view name, std::string_view rewardPack, std::string_view adPack = "");
  void ShowProgress(double share, std::string_view text, State state);
};

class QuestListDailyBonusSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "QuestListDailyBonusSlotUI";
  WIDGETS(ButtonEnum, Button_Claim)
  WIDGETS(TextEnum, Set_Point)
  WIDGETS(ImageEnum, Set_Bonus_Icon)
  WIDGETS(GetObjectEnum, Get_Ready)

  void OnRefreshUI();

  std::string BonusKey;
};

class QuestListUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "QuestListUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Tab_Daily, Tab_Achieve, Button_Daily_All_Claim,
          Button_Achieve_All_Claim)
  WIDGETS(TextEnum, Set_Lang_Quest_List_UI_Tab_Daily, Set_Lang_Quest_List_UI_Tab_Achieve, Set_Daily_Get_Point,
          Set_Lang_Quest_List_UI_Button_All_Claim, Set_Lang_Quest_List_UI_Button_All_Claim_2)
  WIDGETS(ImageEnum, Set_Daily_Bonus_Total_Icon, Set_Daily_Point_Gauge)
  WIDGETS(TabContentEnum, Tab_Content_Daily, Tab_Content_Achieve)
  WIDGETS(SlotContentEnum, Slot_Content_Daily, Slot_Content_Daily_Bonus, Slot_Content_Achieve)
  WIDGETS(GetObjectEnum, Get_Tab_Daily, Get_Tab_Achieve, Get_Daily_Scroll_View, Get_Achieve_Scroll_View)

  void OnInit();
  // Stays closed while the device's clock is wrong.
  void OnOpenUI();
  void OnCloseUI();
  void OnTabChange(TabContentEnum tab);
  void OnNewDay() { OnRefreshUI(); }
  void OnProgress() { OnRefreshUI(); }

  OrderedMap<std::string, QuestListSlotUIEntity*> DailySlotDic, AchieveSlotDic;
  OrderedMap<std::string, QuestListDailyBonusSlotUIEntity*> DailyBonusSlotDic;

 private:
  using SlotDic = OrderedMap<std::string, QuestListSlotUIEntity*>;

  void SetButtons();
  void SetSlots();
  QuestListSlotUIEntity& AddSlot(SlotContentEnum list, void (QuestListUIManager::*onClaim)(std::string_view),
                                 SlotDic& slots, const std::string& questKey);

  void OnDailyClaimButtonClick(std::string_view questKey);
  void OnAchieveClaimButtonClick(std::string_view questKey);
  void OnDailyBonusClaimButtonClick(std::string_view bonusKey);
  void OnAdClaimButtonClick(std::string_view questKey);
  void OnSetAdRewardClaim(std::string_view questKey);
  void OnAllClaimButtonClick(ButtonEnum button, int (*claimAll)());

  void OnRefreshUI();

  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
