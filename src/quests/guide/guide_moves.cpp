#include "quests/guide/guide_moves.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "growth/classes/class_tab.h"
#include "growth/collection/collection_screen.h"
#include "growth/relics/artifacts.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_holdings.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_counts.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/guide/guide_bar.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_data_info.h"
#include "skills/skill_inventory_screen.h"
#include "skills/skill_presets.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_level.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

namespace {

using enum QuestConditionTargetEnum;
using Hero = AbilityInventoryUIManager;

void PointAt(Button& button) {
  Alert::FlowNotice::Key("Lang_Guide_Quest_Please_To_Arrow");
  UIPointerGuideSystem::OnAddStartPointGuide(button.Object());
}

template <class T, auto button>
void PointsAt() {
  PointAt(Screen<T>().ButtonUIDic[button]);
}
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
void PointsInMenu() {
  Menu<T>();
  if (Screen<T>().IsOpenUI()) PointsAt<T, button>();
}

void LevelUp() {
  HeroTab<Hero::TabContentEnum::Tab_Content_Stat_Point>();
  if (Screen<Hero>().IsOpenUI()) PointsAt<Hero, Hero::ButtonEnum::Set_Level_Up_Button>();
}

template <AbilityClassTabUIEntity::ButtonEnum button>
void ClassTab() {
  HeroTab<Hero::TabContentEnum::Tab_Content_Class_Challenge>();
  if (!Screen<Hero>().IsOpenUI()) return;
  if (auto* page = Screen<Hero>().Object().GetInChildren<AbilityClassTabUIEntity>())
    PointAt(page->ButtonUIDic[button]);
}

// To the first skill that the stones suffice for and that grows; the dash has one level.
void RaiseSkill(bool isToLearn) {
  using Slot = SkillInventorySlotUIEntity;
  Menu<SkillInventoryUIManager>();
  SkillInventoryUIManager& skills = Screen<SkillInventoryUIManager>();
  if (!skills.IsOpenUI()) return;
  for (auto& [key, slot] : skills.ActiveSlotEntityDic)
    if (SkillDataInfoSystem::GetMaxLevel(key) > 1 && !(isToLearn && SkillCheckSystem::IsGet(key)) &&
        slot->GetObjectUIDic[Slot::GetObjectEnum::Get_New_Icon].IsActiveSelf())
      return PointAt(slot->ButtonUIDic[Slot::ButtonEnum::Skill_Info_Button]);
}

// Who has no other skill to put in learns one first.
void EquipSkill() {
  if (!SkillActiveSlotSystem::IsSkillLeftFor(SkillPresetSystem::GetCurrentPresetNumber()))
    return RaiseSkill(true);
  PointsInMenu<SkillInventoryUIManager, SkillInventoryUIManager::ButtonEnum::Button_Equip>();
}

// To the smallest draw of a pool; the later ones lie further down.
void Summon(std::string_view pool) {
  Menu<GachaInventoryUIManager>();
  GachaInventoryUIManager& summons = Screen<GachaInventoryUIManager>();
  if (!summons.IsOpenUI()) return;
  if (auto** card = summons.GachaSlotEntityDic.Find(pool))
    PointAt((*card)->ButtonUIDic[GachaInventorySlotUIEntity::ButtonEnum::Gacha_Button_Type_1]);
}

// To the first relic with copies to merge; without any, to where they are drawn.
void MergeRelic() {
  using Slot = ArtifactInventorySlotUIEntity;
  HeroTab<Hero::TabContentEnum::Tab_Content_Artifact>();
  if (!Screen<Hero>().IsOpenUI()) return;
  for (auto& [key, slot] : Screen<Hero>().ArtifactInventorySetSys->ArtifactSlotEntityDic) {
    Button& merge = slot->ButtonUIDic[Slot::ButtonEnum::Artifact_Upgrade_Button];
    if (merge.Object().IsActiveSelf() &&
        slot->GetObjectUIDic[Slot::GetObjectEnum::Get_New_Icon].IsActiveSelf())
      return PointAt(merge);
  }
  Summon("Item_Gacha_Artifact");
}

// To the trophies that can be raised, which stand first.
void RaiseTrophy() {
  Menu<CollectionUIManager>();
  CollectionUIManager& album = Screen<CollectionUIManager>();
  if (album.IsOpenUI() && album.ReadySlotList.Count() > 0)
    PointAt(album.ReadySlotList[0].ButtonUIDic[CollectionMaterialSlotUIEntity::ButtonEnum::Button_Info_Win]);
}

// To the best weapon that is held and fits.
void Weapon(bool (*fits)(std::string_view)) {
  using Gear = EquipmentInventoryUIManager;
  Menu<Gear>();
  if (!Screen<Gear>().IsOpenUI()) return;
  EquipmentInventorySlotUIEntity* found = nullptr;
  for (auto& [key, slot] : Screen<Gear>().WeaponSlotEntityDic)
    if (ItemEquipmentSystem::IsGet(key) && fits(key)) found = slot;
  if (found) PointAt(found->ButtonUIDic[EquipmentInventorySlotUIEntity::ButtonEnum::Set_Item_Info_Button]);
}

void WearWeapon() {
  Weapon([](std::string_view key) {
    return key == StatEquipmentCompareSystem::GetBetterThanWorn(ItemTypeEnum::Weapon);
  });
}

bool CanPayLevel(std::string_view key) {
  const int level = EquipmentInventoryRecordSystem::GetEquipItemLevel(key);
  const bool isAtGate =
      ItemEquipmentSystem::IsEnchantLevelNow(level) && !ItemEquipmentSystem::IsEnchantClear(key);
  return !isAtGate && ItemGetInventorySystem::IsEnoughItem(
      ItemEquipmentSystem::GetEquipInfo(key)->Upgrade_Use_Item,
      Calculation::EquipEnchantSystem::GetNeedEnchantItemAmount(level, key));
}

// A level of the one he wears, or of another while the stones don't suffice for that.
void RaiseWeapon() {
  for (const auto& [key, slot] : Screen<EquipmentInventoryUIManager>().WeaponSlotEntityDic)
    if (ItemEquipmentSystem::IsEquip(key) && !CanPayLevel(key)) return Weapon(CanPayLevel);
  Weapon(ItemEquipmentSystem::IsEquip);
}

bool HasRelicsToMerge() {
  return std::ranges::any_of(*GetData::PlayerInventoryData()->ArtifactInventoryDic, [](const auto& relic) {
    return relic.second.Amount > 0 && !ItemArtifactSystem::IsMaxLevel(relic.first);
  });
}

template <GachaCountEnum size>
bool CanSummonRelics() {
  return !ItemGachaArtifactSystem::IsAllMaxLevel() &&
         ItemGetInventorySystem::IsEnoughItem(
             "Item_Diamond", ItemGachaSystem::GetGachaNeedAmount("Item_Gacha_Artifact", size));
}

// What helps who is stuck, the quickest first. Training is always there.
struct Help {
  bool (*isWaiting)();
  void (*lead)();
};
constexpr Help kHelps[] = {
    {[] { return !StatEquipmentCompareSystem::GetBetterThanWorn(ItemTypeEnum::Weapon).empty(); }, WearWeapon},
    {HasRelicsToMerge, MergeRelic},
    {PlayerLevelSystem::IsLevelUp, LevelUp},
    {[] { return CanPayLevel(ItemEquipmentSystem::GetEquipWeaponKey()); }, RaiseWeapon},
    {CanSummonRelics<GachaCountEnum::Type2>, [] { Summon("Item_Gacha_Artifact"); }},
};

// Stages are won by themselves, but lead on only while the switch is on. Who is stuck all the same is led to what he
// can do about it.
void Advance() {
  if (!DataManager::GetInstance().IsStageBreakThrough)
    return PointsAt<StageInfoUIManager, StageInfoUIManager::ButtonEnum::Break_Through_Button>();
  const Help* help = std::ranges::find_if(kHelps, [](const Help& help) { return help.isWaiting(); });
  help == std::end(kHelps) ? Menu<Hero>() : help->lead();
}

struct Way {
  QuestConditionTargetEnum target;
  void (*lead)();
};
using Icon = MainIconUIManager::ButtonEnum;
constexpr Way kWays[] = {
    {Gold_Up_Atk_Count, Menu<Hero>},
    {Gold_Up_Cri_Count, Menu<Hero>},
    {Gold_Up_Cri_Atk_Count, Menu<Hero>},
    {Gold_Up_Gold_Count, Menu<Hero>},
    {Gold_Up_Exp_Count, Menu<Hero>},
    {Gold_Up_Box_Count, Menu<Hero>},
    {Lv_Point_Up_Atk_Count, HeroTab<Hero::TabContentEnum::Tab_Content_Stat_Point>},
    {Current_Level, LevelUp},
    {Artifact_Up_Count, MergeRelic},
    {Class_Card_Reset_Count, ClassTab<AbilityClassTabUIEntity::ButtonEnum::Button_Class_Ability_Set>},
    {Class_Up_Count, ClassTab<AbilityClassTabUIEntity::ButtonEnum::Button_Class_Go_Challenge>},
    {Stage_Clear_Index_No, Advance},
    {Enemy_Kill_Count, Advance},
    {Skill_Use_Count, Advance},
    {Skill_Up_Count, [] { RaiseSkill(false); }},
    {Equip_Skill_Count, EquipSkill},
    {Collection_Up_Count, RaiseTrophy},
    {Enchant_Equip_Count, WearWeapon},
    {Equip_Upgrade_Count, RaiseWeapon},
    {Merge_Equip_Count, PointsInMenu<EquipmentInventoryUIManager,
                                     EquipmentInventoryUIManager::ButtonEnum::Button_Batch_Merge_Weapon>},
    {Gacha_Armor_Count, [] { Summon("Item_Gacha_Armor"); }},
    {Gacha_Glove_Count, [] { Summon("Item_Gacha_Glove"); }},
    {Gacha_Helmet_Count, [] { Summon("Item_Gacha_Helmet"); }},
    {Gacha_Weapon_Count, [] { Summon("Item_Gacha_Weapon"); }},
    {Gacha_Artifact_Count, [] { Summon("Item_Gacha_Artifact"); }},
    {Gacha_Equip_Count, Menu<GachaInventoryUIManager>},
    {Content_General_Count, Opens<GeneralBossUIManager>},
    {Content_Tower_Count, Opens<ContentTowerUIManager>},
    {Content_Dungeon_Count, Opens<ContentDungeonUIManager>},
    {Content_World_Boss_Count, Opens<WorldBossUIManager>},
    {Gold_King_Play_Count, Opens<SpinKingUIManager>},
    {Touch_Ranking_Count, PointsAt<MainIconUIManager, Icon::Ranking_Button>},
    {Ui_Post, PointsAt<MainIconUIManager, Icon::Postbox_Button>},
    {Ui_Quest, PointsAt<MainIconUIManager, Icon::Quest_Button>},
    {Ui_Stage_Break_Through,
     PointsAt<StageInfoUIManager, StageInfoUIManager::ButtonEnum::Break_Through_Button>},
    {Ui_Collection, PointsAt<GlobalMenuUIManager, GlobalMenuUIManager::ButtonEnum::CollectionUI_Button>},
    {Ui_Auto_Skill, PointsAt<ActiveSkillUIManager, ActiveSkillUIManager::ButtonEnum::Auto_Skill_Button>},
};

// The switch of the training list, so that what he is led to isn't grey: as many levels a press as he can pay and
// as the goal still lacks.
void SetLevelsAPress(std::string_view ability, double lacking) {
  const auto canPay = [&](int levels) {
    return std::ranges::any_of(AbilitySTO::GetInstance().GoldUpDic, [&](const auto& row) {
      return (ability.empty() || row.first == ability) &&
             ItemGetInventorySystem::IsEnoughItem(
                 row.second.Need_Item_Key,
                 Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(row.first, levels));
    });
  };
  int levels = 100;
  while (levels > 1 && (levels > lacking || !canPay(levels))) levels /= 10;
  Screen<Hero>().GoldUpgradePerCountSys.OnUpgradePerChange(levels);
}

// In the hero screen the pointer goes on to the row that counts.
void PointAtAbility(QuestConditionTargetEnum target) {
  const std::string_view key = AbilityQuestTrackingSystem::GetAbilityKey(target);
  Hero& hero = Screen<Hero>();
  if (key.empty() || !hero.IsOpenUI()) return;
  for (auto* slots : {&hero.GoldSlotEntityDic, &hero.StatPointSlotEntityDic})
    if (AbilityInventorySlotUIEntity** slot = slots->Find(key))
      UIPointerGuideSystem::OnAddStartPointGuide((*slot)->UpgradeButton().Object());
}

}  // namespace

void GuideMoveUISystem::OnTargetGuideOpen(QuestConditionTargetEnum target) {
  const Way* way = std::ranges::find(kWays, target, &Way::target);
  if (way == std::end(kWays)) return;
  way->lead();
  const std::string_view ability = AbilityQuestTrackingSystem::GetAbilityKey(target);
  if (ability.starts_with("Ability_Gold")) {
    const GuideGoal goal = GuideGoal::Current();
    SetLevelsAPress(ability, goal.target == target ? goal.goal - goal.count : 1);
  } else if (target == Stage_Clear_Index_No) {
    SetLevelsAPress("", 100);
  }
  PointAtAbility(target);
}

}  // namespace Tessera
