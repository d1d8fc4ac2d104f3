#include "quests/guide/guide_moves.h"

#include <algorithm>
#include <ranges>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/quick_idle_reward.h"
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
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"
#include "growth/classes/class_tab.h"
#include "growth/collection/collection_screen.h"
#include "growth/relics/artifacts.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_growth.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_holdings.h"
#include "items/summon/draw_chances.h"
#include "items/summon/draw_counts.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/guide/guide_bar.h"
#include "quests/quest_list_screen.h"
#include "quests/unlocks.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_data_info.h"
#include "skills/skill_inventory_screen.h"
#include "skills/skill_presets.h"
#include "social/helpers/helper_summon.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_level.h"
#include "stats/sources/equipment_stats.h"
#include "stats/stat_manager.h"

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

// More gold or stones make nobody stronger.
bool IsStrength(StatEnum stat) {
  return !EnumName(stat).starts_with("Get");
}

// To the row of the training that the goal counts, or to the first one that strengthens. The switch goes to
// the most levels that can be paid and that the goal still lacks: else the hand would point at a grey button.
void Train() {
  HeroTab<Hero::TabContentEnum::Tab_Content_Gold>();
  Hero& hero = Screen<Hero>();
  if (!hero.IsOpenUI()) return;
  const GuideGoal goal = GuideGoal::Current();
  const std::string_view asked = AbilityQuestTrackingSystem::GetAbilityKey(goal.target);
  for (const int levels : {100, 10, 1}) {
    if (!asked.empty() && levels > std::max(1., goal.goal - goal.count)) continue;
    for (const auto& [key, row] : hero.GoldSlotEntityDic) {
      const bool fits =
          asked.empty() ? IsStrength(AbilitySTOSystem::GetAbilityInfo(key)->StatType) : key == asked;
      if (!fits || !row->CanBuy(levels)) continue;
      hero.GoldUpgradePerCountSys.OnUpgradePerChange(levels);
      return PointAt(row->UpgradeButton());
    }
  }
}

void SpendPoints() {
  HeroTab<Hero::TabContentEnum::Tab_Content_Stat_Point>();
  const std::string_view asked = AbilityQuestTrackingSystem::GetAbilityKey(GuideGoal::Current().target);
  AbilityInventorySlotUIEntity** row = Screen<Hero>().StatPointSlotEntityDic.Find(asked);
  if (row && Screen<Hero>().IsOpenUI()) PointAt((*row)->UpgradeButton());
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

// Open, not kept on purpose, and empty or good for gold or experience only.
bool IsCardIdle(int grade) {
  if (!AbilityClassGradeSystem::IsClear(grade) || AbilityClassGradeCheckSystem::IsCardLock(grade))
    return false;
  const ClassCardRowData* card = AbilityClassGradeDataInfoSystem::GetClassCardPresetData(grade);
  return card &&
         !(card->IsUse &&
           IsStrength(AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(card->CardStatKey)->StatType));
}

bool CanRollIdleCard() {
  return AbilityClassGradeCheckSystem::IsHaveCardRandomSetNeedItem() &&
         std::ranges::any_of(std::views::keys(AbilitySTO::GetInstance().ClassGradeDic), IsCardIdle);
}

// A roll changes all cards that aren't locked: the hand shows the locks of those that strengthen first.
void RollIdleCard() {
  HeroTab<Hero::TabContentEnum::Tab_Content_Class_Challenge>();
  if (!Screen<Hero>().IsOpenUI()) return;
  auto* page = Screen<Hero>().Object().GetInChildren<AbilityClassTabUIEntity>();
  for (const auto& [grade, slot] : page->ClassChallengeSlotUIEntityDic)
    if (AbilityClassGradeSystem::IsClear(grade) && !AbilityClassGradeCheckSystem::IsCardLock(grade) &&
        !IsCardIdle(grade))
      return PointAt(
          slot->ButtonUIDic[AbilityInventoryClassChallengeSlotUIEntity::ButtonEnum::Button_Upgrade_Lock]);
  PointAt(page->ButtonUIDic[AbilityClassTabUIEntity::ButtonEnum::Button_Class_Ability_Set]);
}

// The first skill that the stones suffice for and that grows; the dash has one level. Empty when there is
// none.
std::string SkillToRaise(bool isToLearn) {
  for (const auto& [key, skill] : SkillSTO::GetInstance().ActiveDic)
    if (SkillDataInfoSystem::GetMaxLevel(key) > 1 && !(isToLearn && SkillCheckSystem::IsGet(key)) &&
        !SkillCheckSystem::IsMax(key) && SkillCheckSystem::IsUpgradePossible(key))
      return key;
  return {};
}

void RaiseSkill(bool isToLearn) {
  Menu<SkillInventoryUIManager>();
  SkillInventoryUIManager& skills = Screen<SkillInventoryUIManager>();
  if (!skills.IsOpenUI()) return;
  if (auto** slot = skills.ActiveSlotEntityDic.Find(SkillToRaise(isToLearn)))
    PointAt((*slot)->ButtonUIDic[SkillInventorySlotUIEntity::ButtonEnum::Skill_Info_Button]);
}

bool IsSkillLeft() {
  return SkillActiveSlotSystem::IsSkillLeftFor(SkillPresetSystem::GetCurrentPresetNumber());
}

bool CanFillSlot() {
  return SkillActiveSlotSystem::IsHaveEmptySlot(SkillPresetSystem::GetCurrentPresetNumber()) &&
         (IsSkillLeft() || !SkillToRaise(true).empty());
}

// Who has no other skill to put in learns one first.
void EquipSkill() {
  if (!IsSkillLeft()) return RaiseSkill(true);
  PointsInMenu<SkillInventoryUIManager, SkillInventoryUIManager::ButtonEnum::Button_Equip>();
}

bool CanPayDraw(std::string_view pool, GachaCountEnum count) {
  return ItemGetInventorySystem::IsEnoughItem("Item_Diamond",
                                              ItemGachaSystem::GetGachaNeedAmount(pool, count));
}

// To the smallest draw of a pool; the later ones lie further down. Who can't pay it earns diamonds with
// quests.
void Summon(std::string_view pool) {
  if (!CanPayDraw(pool, GachaCountEnum::Type1)) return Opens<QuestListUIManager>();
  Menu<GachaInventoryUIManager>();
  GachaInventoryUIManager& summons = Screen<GachaInventoryUIManager>();
  if (!summons.IsOpenUI()) return;
  if (auto** card = summons.GachaSlotEntityDic.Find(pool))
    PointAt((*card)->ButtonUIDic[GachaInventorySlotUIEntity::ButtonEnum::Gacha_Button_Type_1]);
}

// The first relic with copies to merge that fits; empty when there is none.
std::string RelicToMerge(bool (*fits)(StatEnum)) {
  for (const auto& [key, relic] : ArtifactSTO::GetInstance().Dic)
    if (fits(StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(relic.Stat_Key)->Stat_Type) &&
        !ItemArtifactSystem::IsMaxLevel(key) &&
        ItemGetInventorySystem::IsEnoughItem(key, relic.Level_Up_Need_Amount))
      return key;
  return {};
}

void MergeRelic(const std::string& key) {
  HeroTab<Hero::TabContentEnum::Tab_Content_Artifact>();
  if (Screen<Hero>().IsOpenUI())
    PointAt(Screen<Hero>()
                .ArtifactInventorySetSys->ArtifactSlotEntityDic[key]
                ->ButtonUIDic[ArtifactInventorySlotUIEntity::ButtonEnum::Artifact_Upgrade_Button]);
}

// Without copies, to where they are drawn.
void MergeAnyRelic() {
  const std::string key = RelicToMerge([](StatEnum) { return true; });
  key.empty() ? Summon("Item_Gacha_Artifact") : MergeRelic(key);
}

void RaiseTrophy() {
  Menu<CollectionUIManager>();
}

// --- Gear

// What is worn for the fight; a helmet brings gold.
struct Worn {
  ItemTypeEnum kind;
  std::string (*key)();
};
constexpr Worn kWorn[] = {{ItemTypeEnum::Weapon, ItemEquipmentSystem::GetEquipWeaponKey},
                          {ItemTypeEnum::Glove, ItemEquipmentSystem::GetEquipGloveKey},
                          {ItemTypeEnum::Armor, ItemEquipmentSystem::GetEquipArmorKey}};

void ShowPiece(const std::string& key) {
  using Gear = EquipmentInventoryUIManager;
  Menu<Gear>();
  if (Screen<Gear>().IsOpenUI())
    PointAt(Screen<Gear>()
                .OnShowPiece(key)
                .ButtonUIDic[EquipmentInventorySlotUIEntity::ButtonEnum::Set_Item_Info_Button]);
}

std::string BetterPiece() {
  for (const Worn& worn : kWorn)
    if (std::string better = StatEquipmentCompareSystem::GetBetterThanWorn(worn.kind); !better.empty())
      return better;
  return {};
}

void WearBetter() {
  const std::string better = BetterPiece();
  better.empty() ? Summon("Item_Gacha_Weapon") : ShowPiece(better);
}

// The next level, or the enchantment that has to come before it.
bool CanRaise(const std::string& key) {
  if (const EquipmentEnchantInfo* gate = ItemEquipmentEnchantSystem::GetMissingEnchantment(key))
    return !MissingFor({gate->Need_Enchant_Item_Key, gate->Need_Enchant_Item_Amount});
  return !ItemEquipmentSystem::IsMax(key) && !MissingFor(ItemEquipmentEnchantSystem::GetPriceOfLevel(key));
}

std::string PieceToRaise() {
  for (const Worn& worn : kWorn)
    if (std::string key = worn.key(); CanRaise(key)) return key;
  return {};
}

// Something that is worn, or another weapon while the stones don't suffice for that.
void RaiseGear() {
  std::string piece = PieceToRaise();
  for (const auto& [key, weapon] : EquipmentSTO::GetInstance().WeaponDic)
    if (piece.empty() && ItemEquipmentSystem::IsGet(key) && CanRaise(key)) piece = key;
  ShowPiece(piece.empty() ? ItemEquipmentSystem::GetEquipWeaponKey() : piece);
}

// To the first copies that make something better; without any, to where they are drawn.
void MergeGear() {
  using Gear = EquipmentInventoryUIManager;
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic) {
    if (BatchMergeUISystem::GetMergeCount(key, piece) == 0) continue;
    Menu<Gear>();
    if (!Screen<Gear>().IsOpenUI()) return;
    Screen<Gear>().OnShowPiece(key);
    return PointAt(Screen<Gear>().ButtonUIDic["Button_Batch_Merge_" + std::string(EnumName(piece.ItemType))]);
  }
  Summon("Item_Gacha_Weapon");
}

// --- Who is stuck

bool CanSummonRelics() {
  return !ItemGachaArtifactSystem::IsAllMaxLevel() &&
         CanPayDraw("Item_Gacha_Artifact", GachaCountEnum::Type2);
}

bool CanTakeQuickLoot() {
  const StageQuickRewardInfo* next = StageQuickIdleRewardSystem::GetNextQuickRewardInfo();
  return next && OpenCheckSystem::IsOpen("Quick_Idle_Reward") &&
         ItemGetInventorySystem::IsEnoughItem(next->Need_Item_Key, next->Need_Item_Amount);
}

// What he owns and hasn't used, the quickest first: somebody at his side brings down this boss, and his
// diamonds stay. Stones come with every other monster: what they raise would hide all that stands behind it.
// Training is always there.
struct Help {
  bool (*isWaiting)();
  void (*lead)();
};
constexpr Help kHelps[] = {
    {CanFillSlot, EquipSkill},
    {[] { return !BetterPiece().empty(); }, WearBetter},
    {[] { return !RelicToMerge(IsStrength).empty(); }, [] { MergeRelic(RelicToMerge(IsStrength)); }},
    {PlayerLevelSystem::IsLevelUp, LevelUp},
    {CanRollIdleCard, RollIdleCard},
    {CanTakeQuickLoot, PointsAt<QuickIdleRewardUIManager, QuickIdleRewardUIManager::ButtonEnum::Button_Play>},
    {[] { return OpenCheckSystem::IsOpen("Menu_Helper") && HelperCheckSystem::IsHavePoint(); },
     PointsAt<MainIconUIManager, MainIconUIManager::ButtonEnum::Helper_Button>},
    {CanSummonRelics, [] { Summon("Item_Gacha_Artifact"); }},
    {[] { return !PieceToRaise().empty(); }, RaiseGear},
};

void GrowStronger() {
  const Help* help = std::ranges::find_if(kHelps, [](const Help& help) { return help.isWaiting(); });
  help == std::end(kHelps) ? Train() : help->lead();
  // Else nobody knows what this has to do with his goal.
  Alert::FlowNotice::Key("Lang_Guide_Quest_Grow_Stronger");
}

// Gold for a training that can't be paid yet comes faster to who is stronger.
void TrainAsked() {
  const std::string_view asked = AbilityQuestTrackingSystem::GetAbilityKey(GuideGoal::Current().target);
  const int64_t price = Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(asked, 1);
  ItemGetInventorySystem::IsEnoughItem("Item_Gold", price) ? Train() : GrowStronger();
}

// Stages are won by themselves, but lead on only while the switch is on.
void Advance() {
  if (DataManager::GetInstance().IsStageBreakThrough) return GrowStronger();
  PointsAt<StageInfoUIManager, StageInfoUIManager::ButtonEnum::Break_Through_Button>();
}

// --- The ways

struct Way {
  QuestConditionTargetEnum target;
  void (*lead)();
};
using Icon = MainIconUIManager::ButtonEnum;
constexpr Way kWays[] = {
    {Gold_Up_Atk_Count, TrainAsked},
    {Gold_Up_Cri_Count, TrainAsked},
    {Gold_Up_Cri_Atk_Count, TrainAsked},
    {Gold_Up_Gold_Count, TrainAsked},
    {Gold_Up_Exp_Count, TrainAsked},
    {Gold_Up_Box_Count, TrainAsked},
    {Lv_Point_Up_Atk_Count, SpendPoints},
    {Current_Level, LevelUp},
    {Artifact_Up_Count, MergeAnyRelic},
    {Class_Card_Reset_Count, ClassTab<AbilityClassTabUIEntity::ButtonEnum::Button_Class_Ability_Set>},
    {Class_Up_Count, ClassTab<AbilityClassTabUIEntity::ButtonEnum::Button_Class_Go_Challenge>},
    {Stage_Clear_Index_No, Advance},
    {Enemy_Kill_Count, GrowStronger},
    {Skill_Use_Count, GrowStronger},
    {Play_Time_Count, GrowStronger},
    {Clear_Quest_Count, Opens<QuestListUIManager>},
    {Skill_Up_Count, [] { RaiseSkill(false); }},
    {Equip_Skill_Count, EquipSkill},
    {Collection_Up_Count, RaiseTrophy},
    {Enchant_Equip_Count, WearBetter},
    {Equip_Upgrade_Count, RaiseGear},
    {Merge_Equip_Count, MergeGear},
    {Gacha_Armor_Count, [] { Summon("Item_Gacha_Armor"); }},
    {Gacha_Glove_Count, [] { Summon("Item_Gacha_Glove"); }},
    {Gacha_Helmet_Count, [] { Summon("Item_Gacha_Helmet"); }},
    {Gacha_Weapon_Count, [] { Summon("Item_Gacha_Weapon"); }},
    {Gacha_Artifact_Count, [] { Summon("Item_Gacha_Artifact"); }},
    {Gacha_Equip_Count, [] { Summon("Item_Gacha_Weapon"); }},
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

const Way* WayTo(QuestConditionTargetEnum target) {
  const Way* way = std::ranges::find(kWays, target, &Way::target);
  return way == std::end(kWays) ? nullptr : way;
}

}  // namespace

bool GuideMoveUISystem::IsWayKnown(QuestConditionTargetEnum target) {
  return WayTo(target) != nullptr;
}

void GuideMoveUISystem::OnTargetGuideOpen(QuestConditionTargetEnum target) {
  if (const Way* way = WayTo(target)) way->lead();
}

}  // namespace Tessera
