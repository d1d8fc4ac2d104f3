// The hero screen: the player's level, the abilities that he buys with gold and stat points, and pages for
// his class, relics and partners. It opens on the gold tab. To show another tab, switch after opening:
//
//   Screen<AbilityInventoryUIManager>().OnOpenUI();
//   Screen<AbilityInventoryUIManager>().TabSys.OnTabChange(
//       AbilityInventoryUIManager::TabContentEnum::Tab_Content_Stat_Point);
#pragma once

#include <string>
#include <string_view>

#include "companions/partners/partner_tab.h"
#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "growth/abilities/ability_slot.h"
#include "growth/abilities/ability_training.h"
#include "growth/relics/artifact_tab.h"

namespace Tessera {

class AbilityInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Tab_Gold_Button, Tab_Stat_Point_Button,
          Tab_Class_Challenge_Button, Tab_Button_Partner, Tab_Button_Artifact, Tab_Button_Slate,
          Set_Level_Up_Button, Button_Gold_Up_Per_1, Button_Gold_Up_Per_10, Button_Gold_Up_Per_100,
          Button_Stat_Point_Reset)
  WIDGETS(TextEnum, Set_Lang_Ability_Inventory_UI_My_Level, Set_Lang_Ability_Inventory_UI_Exp_Per,
          Set_Stat_Point_Amount, Set_Battle_Power, Set_Battle_Power_Gain)
  WIDGETS(ImageEnum, Set_Gold_Button_Active, Set_Stat_Point_Button_Active, Set_Class_Challenge_Button_Active,
          Set_Artifact_Button_Active, Set_Slate_Button_Active, Set_Partner_Button_Active, Set_Level_Gauge)
  WIDGETS(TabContentEnum, Tab_Content_Gold, Tab_Content_Stat_Point, Tab_Content_Class_Challenge,
          Tab_Content_Artifact, Tab_Content_Slate, Tab_Content_Partner)
  WIDGETS(SlotContentEnum, Slot_Content_LevelUp, Slot_Content_Gold, Slot_Content_Stat_Point)
  WIDGETS(GetObjectEnum, Get_Upgrade_Particle, Get_Gold_Scroll_View, Get_Stat_Point_Scroll_View)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

  // Refresh one row or, without a key, all rows.
  void OnRefreshGoldAbilityInventory(std::string_view abilityKey = "");
  void OnRefreshStatPointAbilityInventory(std::string_view abilityKey = "");
  void OnRefreshArtifactUI() { ArtifactInventorySetSys->OnRefreshUI(); }
  // Refreshes the number of unspent stat points.
  void OnHasStatpointAmountUIChange();

  OrderedMap<std::string, AbilityInventorySlotUIEntity*> GoldSlotEntityDic, StatPointSlotEntityDic;
  ArtifactInventorySetSystem* ArtifactInventorySetSys = nullptr;  // relic page
  PartnerUIManager* PartnerUIMgr = nullptr;                       // partner page
  // Maximum number of levels that one press buys, for gold or points: 1, 10 or 100.
  int UpgradePerCount = 1;

  // --- Parts of the screen

  class AbilityInventoryUITabSystem {
   public:
    explicit AbilityInventoryUITabSystem(AbilityInventoryUIManager& screen) : screen_(screen) {}
    void OnTabChange(TabContentEnum tab);

   private:
    AbilityInventoryUIManager& screen_;
  };

  // The buttons with which the player sets how many levels a press buys.
  class GoldUpgradePerCountSystem {
   public:
    explicit GoldUpgradePerCountSystem(AbilityInventoryUIManager& screen) : screen_(screen) {}
    void OnUpgradePerChange(int count);
    void OnSetGoldPerUpgradeButtonSelectUpdate();

   private:
    AbilityInventoryUIManager& screen_;
  };

  // The player's level, experience and battle power.
  class LevelAreaSettingUISystem {
   public:
    explicit LevelAreaSettingUISystem(AbilityInventoryUIManager& screen) : screen_(screen) {}
    void OnRefreshUI();
    void OnStartLevelMonitoring();
    void OnStopMonitoring() { levelHandle_.Stop(); }

   private:
    Routine FollowPlayer();
    void ShowExp();
    void ShowBattlePower();
    AbilityInventoryUIManager& screen_;
    RoutineHandle levelHandle_;
    double shownPower_ = 0;
  };

  AbilityInventoryUITabSystem TabSys{*this};
  GoldUpgradePerCountSystem GoldUpgradePerCountSys{*this};
  LevelAreaSettingUISystem LevelAreaSettingUISys{*this};
  AbilityInventoryOnButtonSystem AbilityInventoryOnButtonSys{*this};
  StatPointResetButtonUISystem StatPointResetButtonUISys{*this};

 private:
  void SetButtons();
  void SetSlots();
  void SetPages();
  void ShowTabDots();
  Routine FollowLevelUp();

  TabGroup<TabContentEnum> tabs_;
  RoutineHandle levelUpDot_;
};

}  // namespace Tessera
