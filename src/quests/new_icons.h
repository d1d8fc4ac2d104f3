// The registry of red dots. A screen puts a dot on a button while it is built; features then show and hide it
// by its value, without knowing where it is:
//
//   ButtonExtension::OnAddNewIconAreaThenOnClickEvent(button, NewIconObjectEnum::MainIconShop);
//   AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconShop);
#pragma once

#include "engine/canvas/widgets.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"

namespace Tessera {

NAMED_ENUM(NewIconObjectEnum, None, GachaLevelRewardWeapon, GachaLevelRewardArmor, GachaLevelRewardGlove,
           GachaLevelRewardHelmet, MainIconQuest, MainIconPostBox, MainIconGamePass, MainIconShop,
           MainIconSevenDayEvent, MainIconNovice, MainIconSevenDayQuest, MainIconSpinKing, StagePassTab,
           LevelPassTab, Quest_Daily_Tab, Quest_Archive_Tab, Levelup_Button, GlobalMenu_Ability,
           GlobalMenu_Equipment, GlobalMenu_Skill, GlobalMenu_Gacha, GlobalMenu_Collection,
           GlobalMenu_Contents, GlobalMenu_Pet, GlobalMenu_Ability_Tab_Gold, GlobalMenu_Ability_Tab_Statpoint,
           GlobalMenu_Ability_Tab_Artifact, GlobalMenu_Equipment_Tab_Weapon, GlobalMenu_Equipment_Tab_Ring,
           GlobalMenu_Equipment_Tab_Necklace, GlobalMenu_Equipment_Tab_Armor, GlobalMenu_Equipment_Tab_Glove,
           GlobalMenu_Equipment_Tab_Helmet, GlobalMenu_Equipment_Tab_ConsumeItemInventory,
           Ability_Gold_AttackStat, Ability_Gold_CriticalChancePerStat, Ability_Gold_CriticalAttackPerStat,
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
           Collection_Equipment_Tab_Armor, Collection_Equipment_Tab_Glove, Collection_Equipment_Tab_Helmet,
           GlobalMenu_Ability_Tab_Class, GlobalMenu_Ability_Tab_Partner, GlobalMenu_Pet_Tab_Gacha,
           MainIconHelper, MainIconAttendancePass, MainIconRoulette, MainIconBoardRoulette,
           MainIconDiceMarble, Partner_Summon_Button, Shop_Monthly_Tab, MainIconMenu, MainMenuWorldBoss,
           MainMenuAttendance, MainIconRanking, MainIconExchange, MainIconPet, GlobalMenu_Contents_Tab_Second,
           Skill_Inventory_Collection, Collection_Skill_Tab_Active, Collection_Skill_Tab_Passive,
           MainMenuEventShop)

class AlarmNewIconAreaSystem {
 public:
  // Puts a hidden dot on the object. The first carrier of a value keeps it.
  void OnAddNewObject(SceneObject& carrier, NewIconObjectEnum value);
  void OnShow(NewIconObjectEnum value);
  void OnHide(NewIconObjectEnum value);
  void OnSet(NewIconObjectEnum value, bool isShown) { isShown ? OnShow(value) : OnHide(value); }
  // The carrier was pressed: most dots have done their work then.
  void OnStartTouchAction(NewIconObjectEnum value);
  SceneObject* DotOf(NewIconObjectEnum value);  // nullptr before somebody carries it

 private:
  OrderedMap<NewIconObjectEnum, Handle<SceneObject>> dots_;
};

namespace ButtonExtension {

void OnAddNewIconAreaThenOnClickEvent(Button& button, NewIconObjectEnum value);

}  // namespace ButtonExtension

}  // namespace Tessera
