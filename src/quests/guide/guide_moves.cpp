#include "quests/guide/guide_moves.h"

#include <algorithm>

#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_inventory_screen.h"

namespace Tessera {

namespace {

using enum QuestConditionTargetEnum;
using Hero = AbilityInventoryUIManager;
using Icon = MainIconUIManager::ButtonEnum;

template <class T>
void Menu() {
  Screen<GlobalMenuUIManager>().OnMenu(T::kLayout);
}

template <Hero::TabContentEnum tab>
void HeroTab() {
  Menu<Hero>();
  if (Screen<Hero>().IsOpenUI()) Screen<Hero>().TabSys.OnTabChange(tab);
}

template <class T, auto button>
void PointsAt() {
  Alert::FlowNotice::Key("Lang_Guide_Quest_Please_To_Arrow");
  // In town, the fight's buttons are hidden. Then the hand points to the button that leads back to the fight.
  Button& way = Screen<T>().IsOpenUI() ? Screen<T>().ButtonUIDic[button]
                                       : Screen<MainIconUIManager>().ButtonUIDic[Icon::Battle_Field_Button];
  UIPointerGuideSystem::OnAddStartPointGuide(way.Object());
}

struct Destination {
  QuestConditionTargetEnum target;
  void (*lead)();
};
// Some goals have no entry, such as those that are reached by fighting or with time. For these goals, a tap
// on the guide bar does nothing.
constexpr Destination kDestinations[] = {
    {Gold_Up_Atk_Count, Menu<Hero>},
    {Gold_Up_Cri_Count, Menu<Hero>},
    {Gold_Up_Cri_Atk_Count, Menu<Hero>},
    {Gold_Up_Gold_Count, Menu<Hero>},
    {Gold_Up_Exp_Count, Menu<Hero>},
    {Gold_Up_Box_Count, Menu<Hero>},
    {Lv_Point_Up_Atk_Count, HeroTab<Hero::TabContentEnum::Tab_Content_Stat_Point>},
    {Current_Level, HeroTab<Hero::TabContentEnum::Tab_Content_Stat_Point>},
    {Artifact_Up_Count, HeroTab<Hero::TabContentEnum::Tab_Content_Artifact>},
    {Class_Card_Reset_Count, HeroTab<Hero::TabContentEnum::Tab_Content_Class_Challenge>},
    {Class_Up_Count, HeroTab<Hero::TabContentEnum::Tab_Content_Class_Challenge>},
    {Skill_Up_Count, Menu<SkillInventoryUIManager>},
    {Equip_Skill_Count, Menu<SkillInventoryUIManager>},
    {Collection_Up_Count, Menu<CollectionUIManager>},
    {Enchant_Equip_Count, Menu<EquipmentInventoryUIManager>},
    {Equip_Upgrade_Count, Menu<EquipmentInventoryUIManager>},
    {Merge_Equip_Count, Menu<EquipmentInventoryUIManager>},
    {Gacha_Armor_Count, Menu<GachaInventoryUIManager>},
    {Gacha_Glove_Count, Menu<GachaInventoryUIManager>},
    {Gacha_Helmet_Count, Menu<GachaInventoryUIManager>},
    {Gacha_Weapon_Count, Menu<GachaInventoryUIManager>},
    {Gacha_Artifact_Count, Menu<GachaInventoryUIManager>},
    {Gacha_Equip_Count, Menu<GachaInventoryUIManager>},
    {Content_General_Count, Opens<GeneralBossUIManager>},
    {Content_Tower_Count, Opens<ContentTowerUIManager>},
    {Content_Dungeon_Count, Opens<ContentDungeonUIManager>},
    {Content_World_Boss_Count, Opens<WorldBossUIManager>},
    {Touch_Ranking_Count, PointsAt<MainIconUIManager, Icon::Menu_Button>},
    {Ui_Post, PointsAt<MainIconUIManager, Icon::Postbox_Button>},
    {Ui_Quest, PointsAt<MainIconUIManager, Icon::Quest_Button>},
    {Ui_Stage_Break_Through,
     PointsAt<StageInfoUIManager, StageInfoUIManager::ButtonEnum::Break_Through_Button>},
    {Ui_Collection, PointsAt<GlobalMenuUIManager, GlobalMenuUIManager::ButtonEnum::CollectionUI_Button>},
    {Ui_Auto_Skill, PointsAt<ActiveSkillUIManager, ActiveSkillUIManager::ButtonEnum::Auto_Skill_Button>},
};

}  // namespace

bool GuideMoveUISystem::HasDestination(QuestConditionTargetEnum target) {
  return std::ranges::find(kDestinations, target, &Destination::target) != std::end(kDestinations);
}

void GuideMoveUISystem::OnTargetGuideOpen(QuestConditionTargetEnum target) {
  for (const Destination& destination : kDestinations)
    if (destination.target == target) return destination.lead();
}

}  // namespace Tessera
