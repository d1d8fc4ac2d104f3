// The registry of the red dots, which show the player that something can be done behind a button. A screen
// registers the button of each dot while it is built. Features show and hide dots by their enumerators,
// without knowing the buttons (quests/growth_alarms.h, quests/ability_alarms.h):
//
//   ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, NewIconObjectEnum::MainIconShop);
//   AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconShop);
//
// Dots aren't saved. After a start, each one stays hidden until a feature shows it.
#pragma once

#include "core/managers/singleton.h"
#include "engine/action.h"
#include "engine/canvas/widgets.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"

namespace Tessera {

// The order matters: it decides which dots disappear with a press (kDotsClearedByPress in new_icons.cpp).
NAMED_ENUM(NewIconObjectEnum, None, GachaLevelRewardWeapon, GachaLevelRewardArmor, GachaLevelRewardGlove,
           GachaLevelRewardHelmet, MainIconQuest, MainIconPostBox, MainIconGamePass, MainIconShop,
           MainIconSevenDayEvent, MainIconSevenDayQuest, StagePassTab, LevelPassTab, Quest_Daily_Tab,
           Quest_Archive_Tab, Levelup_Button, GlobalMenu_Ability, GlobalMenu_Equipment, GlobalMenu_Skill,
           GlobalMenu_Gacha, GlobalMenu_Collection, GlobalMenu_Contents, GlobalMenu_Pet,
           GlobalMenu_Ability_Tab_Gold, GlobalMenu_Ability_Tab_Statpoint, GlobalMenu_Ability_Tab_Artifact,
           GlobalMenu_Equipment_Tab_Weapon, GlobalMenu_Equipment_Tab_Ring, GlobalMenu_Equipment_Tab_Necklace,
           GlobalMenu_Equipment_Tab_Armor, GlobalMenu_Equipment_Tab_Glove, GlobalMenu_Equipment_Tab_Helmet,
           GlobalMenu_Equipment_Tab_ConsumeItemInventory, Ability_Gold_AttackStat,
           Ability_Gold_CriticalChancePerStat, Ability_Gold_CriticalAttackPerStat,
           Ability_Gold_SuperCriticalChancePerStat, Ability_Gold_SuperCriticalAttackPerStat,
           Ability_Gold_HyperCriticalChancePerStat, Ability_Gold_HyperCriticalAttackPerStat,
           Ability_Gold_GetGoldPerStat, Ability_Gold_GetExpPerStat, Ability_Gold_GetTreasureChancePerStat,
           Ability_Stat_Point_AttackStat, Ability_Stat_Point_GetGoldPerStat, Ability_Stat_Point_GetExpPerStat,
           Ability_Stat_Point_GetTreasureChancePerStat, Ability_Stat_Point_GetEnchantStonePerStat,
           Ability_Stat_Point_GetSkillStoneChancePerStat, Ability_Stat_Point_SuperCriticalAttackPerStat,
           Ability_Stat_Point_HyperCriticalAttackPerStat, GlobalMenu_Ability_Artifact_01,
           GlobalMenu_Ability_Artifact_02, GlobalMenu_Ability_Artifact_03, GlobalMenu_Ability_Artifact_04,
           GlobalMenu_Ability_Artifact_05, GlobalMenu_Ability_Artifact_06, GlobalMenu_Ability_Artifact_07,
           GlobalMenu_Ability_Artifact_08, GlobalMenu_Ability_Artifact_09, GlobalMenu_Skill_Tab_Passive,
           GlobalMenu_Collection_Tab_Product, Equipment_Inventory_Collection_Weapon,
           Equipment_Inventory_Collection_Armor, Equipment_Inventory_Collection_Glove,
           Equipment_Inventory_Collection_Helmet, Collection_Equipment_Tab_Weapon,
           Collection_Equipment_Tab_Armor, Collection_Equipment_Tab_Glove, Collection_Equipment_Tab_Helmet)

class AlarmNewIconAreaSystem {
 public:
  // Adds a hidden dot to the object. Reports an error if the dot already has an object.
  void OnAddNewObject(SceneObject& carrier, NewIconObjectEnum dot);
  void OnShow(NewIconObjectEnum dot) { Set(dot, true, "OnShow"); }
  void OnHide(NewIconObjectEnum dot) { Set(dot, false, "OnHide"); }
  bool IsOn(NewIconObjectEnum dot) const;

  // Returns the action that hides the dot when its button is pressed. Empty for dots that don't disappear
  // with a press.
  Action GetTouchAction(NewIconObjectEnum dot);
  void OnStartTouchAction(NewIconObjectEnum dot);

 private:
  struct AlarmNewIconObjectEntity {
    Handle<SceneObject> NewIconObject;
    Action TouchAction;
    bool IsOn = false;
  };
  void Set(NewIconObjectEnum dot, bool isOn, std::string_view operation);

  OrderedMap<NewIconObjectEnum, AlarmNewIconObjectEntity> newIconObjectRefDic_;
};

class AlarmManager : public Singleton<AlarmManager> {
 public:
  AlarmNewIconAreaSystem NewIconAreaSys;
};

namespace ButtonExtension {
void OnAddNewIconAreaThenOnClickEvent(Button& button, NewIconObjectEnum dot);
}  // namespace ButtonExtension

}  // namespace Tessera
