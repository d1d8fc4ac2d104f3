// The registry of the dots that tell a player: something waits behind this button. Each has one row, which
// stands where its button is built and says all about it:
//
//   ButtonExtension::OnAddNewIconArea(ButtonUIDic[ButtonEnum::Tab_Button_Passive_Skill],
//                                     {.dot = NewIconObjectEnum::GlobalMenu_Skill_Tab_Passive,
//                                      .way = NewIconObjectEnum::GlobalMenu_Skill,
//                                      .chance = CanRaisePassiveSkill,
//                                      .isThere = WhileShown(TabContentUIDic[Tab_Content_Passive_Skill])});
//
// Nobody lights a dot or puts it out: it follows from its row, whatever way things came or went.
// Around the fight somebody new sees one at a time, and none in his first fights.
#pragma once

#include <functional>

#include "core/managers/singleton.h"
#include "engine/canvas/ui_base.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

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
           MainMenuEventShop, HotTimeGift)

struct NewIcon {
  using Question = std::function<bool()>;
  NewIconObjectEnum dot = NewIconObjectEnum::None;
  // The dot on the way to this one: it shows what waits here, too.
  NewIconObjectEnum way = NewIconObjectEnum::None;
  // Given away, or lost after today: red, until it is taken.
  Question gift;
  // Could be trained, merged or visited: small, until the player has been there. It comes back when there is
  // more than he saw, and on the next day.
  Question chance;
  // Whether the player is where the button leads: there he sees for himself. Without it the dot stands on the
  // very button that does it, and stays as long as that works.
  Question isThere;
};

class NewIconSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NewIconSlotUI";
  WIDGETS(GetObjectEnum, Get_Gift, Get_Chance)
};

class AlarmNewIconAreaSystem {
 public:
  // The first carrier of a dot keeps it.
  void OnAddNewObject(SceneObject& carrier, NewIcon row);
  // All dots, by what waits now.
  void OnLook();
  void OnStartLook();
  // Something came to what the player may have seen and left: he is told once more.
  void OnNews(NewIconObjectEnum dot);

  enum class Shown { Nothing, Chance, Gift };
  Shown WhatShows(NewIconObjectEnum dot) const;

 private:
  struct Entry {
    NewIcon row;
    Handle<NewIconSlotUIEntity> slot;
    int chances = 0;  // with those of all that it leads to
    Shown calls = Shown::Nothing;
    Shown shown = Shown::Nothing;
  };
  // Of the dot and of those on the way to it.
  template <class Do>
  void OnWayTo(NewIconObjectEnum dot, Do act);
  static void OnCheckSeen(Entry& entry, OrderedMap<std::string, int>& seen);
  // The one that calls somebody new.
  NewIconObjectEnum GetFirstCall() const;
  static void Show(Entry& entry, Shown shown);
  Routine Follow();

  OrderedMap<NewIconObjectEnum, Entry> entries_;
  RoutineHandle follow_;
};

class AlarmManager : public Singleton<AlarmManager> {
 public:
  AlarmNewIconAreaSystem NewIconAreaSys;
};

// For buttons that lead to a page of their own screen: the player is there while it shows.
NewIcon::Question WhileShown(const SceneObject& page);

namespace ButtonExtension {
void OnAddNewIconArea(Button& button, NewIcon row);
}  // namespace ButtonExtension

}  // namespace Tessera
