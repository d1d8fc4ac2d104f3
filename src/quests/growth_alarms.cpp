#include "quests/growth_alarms.h"

#include <algorithm>
#include <array>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/progress_records.h"
#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/partners/partner_draws.h"
#include "companions/partners/partners.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_season.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/general_boss/general_boss_rules.h"
#include "contents/story/story_rules.h"
#include "contents/wanted/wanted_rules.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "growth/classes/class_grades.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_rules.h"
#include "growth/relics/artifact_table.h"
#include "growth/relics/artifacts.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "items/summon/gacha_table.h"
#include "items/summon/level_rewards.h"
#include "mainscreen/global_menu.h"
#include "quests/alarm_manager.h"
#include "quests/unlocks.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/purchases/purchase_records.h"
#include "skills/skill_data_info.h"
#include "skills/skill_tables.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

namespace {

using enum NewIconObjectEnum;
using Kind = ItemTypeEnum;
using OpenCheckSystem::IsOpen;

enum class Look {
  ShopGoods,
  WeaponDrawn,
  ArmorDrawn,
  GloveDrawn,
  HelmetDrawn,
  ArtifactDrawn,
  SummonGifts,
  Sets,
  Skills,
  PassiveSkills,
  Album,
  Classes,
  Partners,
  Fairies,
  Boxes,
  Contents,
  ContentsOfDay,
};

struct Condition {
  Look when;
  bool (*isWaiting)();
  NewIconObjectEnum dot;
};

template <Kind kind>
bool CanMerge() {
  return std::ranges::any_of(*InventoryOf(kind), [](const auto& entry) {
    const auto& [key, piece] = entry;
    if (piece.ItemType != kind || ItemEquipmentSystem::IsMax(key)) return false;
    const EquipmentInfo* info = ItemEquipmentSystem::GetEquipInfo(key);
    return info && piece.Amount >= info->Merge_Need_Amount;
  });
}

template <Kind kind>
bool CanRaiseSet() {
  constexpr bool kIsOfSkills = kind == Kind::ActiveSkill || kind == Kind::PassiveSkill;
  const auto& sets = kIsOfSkills ? SkillSTO::GetInstance().SkillCollectionInfoDic
                                 : EquipmentSTO::GetInstance().EquipmentCollectionInfoDic;
  return std::ranges::any_of(sets, [](const auto& set) {
    return set.second.MemberType() == kind && !CollectionSets::IsMaxLevel(set.first) &&
           CollectionSets::IsPossibleUpgrade(set.first);
  });
}

bool CanRaiseSkillSet() {
  return CanRaiseSet<Kind::ActiveSkill>() || CanRaiseSet<Kind::PassiveSkill>();
}

template <Kind kind>
bool CanImproveGear() {
  return CanMerge<kind>() || !StatEquipmentCompareSystem::GetBetterThanWorn(kind).empty() ||
         CanRaiseSet<kind>();
}

bool CanMergeRelic() {
  return std::ranges::any_of(ArtifactSTO::GetInstance().Dic, [](const auto& relic) {
    return !ItemArtifactSystem::IsMaxLevel(relic.first) &&
           ItemGetInventorySystem::IsEnoughItem(relic.first, relic.second.Level_Up_Need_Amount);
  });
}

bool CanRaise(std::string_view skillKey) {
  return !SkillCheckSystem::IsMax(skillKey) && SkillCheckSystem::IsUpgradePossible(skillKey);
}

bool CanRaiseSkill() {
  return std::ranges::any_of(*GetData::PlayerInventoryData()->SkillInventoryDic,
                             [](const auto& skill) { return CanRaise(skill.first); });
}

bool CanRaisePassiveSkill() {
  return std::ranges::any_of(*GetData::PlayerInventoryData()->SkillInventoryDic, [](const auto& skill) {
    return IsPassiveSkill(skill.first) && CanRaise(skill.first);
  });
}

bool CanRaiseTrophy() {
  return IsOpen("Content_Collection") &&
         std::ranges::any_of(CollectionSTO::GetInstance().CollectionMaterialInfoDic, [](const auto& page) {
           return CollectionMaterialUpgradeSystem::IsUpgradePossible(page.first);
         });
}

bool CanMakeTreasure() {
  return IsOpen("Collection_Product") &&
         std::ranges::any_of(CollectionSTO::GetInstance().CollectionProductInfoDic, [](const auto& product) {
           return CollectionProductCheckSystem::IsMakePossible(product.first);
         });
}

bool CanMeetPartner() {
  const PetSummonInfo& summons = *PetSummonInfoSystem::GetPetSummonInfo("Pet_Summon_Partner_Soul_Stone");
  return IsOpen("Partner") &&
         ItemGetInventorySystem::IsEnoughItem(summons.Gacha_Need_Item_Key, summons.Gacha_Need_Item_Amount);
}

bool CanMeetOrRaisePartner() {
  return CanMeetPartner() ||
         (IsOpen("Partner") && std::ranges::any_of(*InventoryOf(Kind::Partner), [](const auto& partner) {
            return PartnerCheckSystem::IsPossibleMergeOrLevelUp(partner.second);
          }));
}

bool CanCallFairy() {
  const Price call = PetFairyDrawSystem::GetPrice(PetFairyGachaInfoKeyEnum::Pet_Ruby_Gacha, 1);
  return IsOpen("Menu_Pet_Fairy") && !PetFairyCheckSystem::IsInventoryMaxAfterGacha(1) &&
         ItemGetInventorySystem::IsEnoughItem(call.ItemKey, call.Amount);
}

bool CanCallOrPromoteFairy() {
  return CanCallFairy() ||
         std::ranges::any_of(PetFairyDataInfoSystem::GetFairyList(), [](const ItemInventoryData* fairy) {
           return PetFairyPromoteSystem.IsPossible(fairy->ItemId);
         });
}

bool HasBoxes() {
  return std::ranges::any_of(*InventoryOf(Kind::RandomBox), [](const auto& entry) {
    return entry.second.ItemType == Kind::RandomBox && entry.second.Amount > 0;
  });
}

bool HasShopGoods() {
  return PurchaseCheckSystem::IsFreeWaiting(&ShopSTO::ShopPackageDic) ||
         PurchaseMonthlyCheckSystem::IsAnyWaiting();
}

bool HasFreeDungeonPlays() {
  return FreeDungeonPlays() > 0;
}

// Behind the second tab of the contents.
bool IsChallengeWaiting() {
  return (IsOpen("Content_Duel") && !ArenaCheckSystem::IsSeasonOut() &&
          ArenaDataRecordSystem::GetRemainTicket() > 0) ||
         ContentGeneralBossSystem::CountStepsToClaim() > 0;
}

bool IsSummonGiftWaiting() {
  return std::ranges::any_of(ItemGachaSTO::GetInstance().InfoDic, [](const auto& pool) {
    return ItemGachaLevelRewardSystem::IsAnyWaiting(pool.first);
  });
}

constexpr Condition kConditions[] = {
    {Look::ShopGoods, HasShopGoods, MainIconShop},
    {Look::ShopGoods, PurchaseMonthlyCheckSystem::IsAnyWaiting, Shop_Monthly_Tab},

    {Look::WeaponDrawn, CanImproveGear<Kind::Weapon>, GlobalMenu_Equipment},
    {Look::WeaponDrawn, CanImproveGear<Kind::Weapon>, GlobalMenu_Equipment_Tab_Weapon},
    {Look::ArmorDrawn, CanImproveGear<Kind::Armor>, GlobalMenu_Equipment},
    {Look::ArmorDrawn, CanImproveGear<Kind::Armor>, GlobalMenu_Equipment_Tab_Armor},
    {Look::GloveDrawn, CanImproveGear<Kind::Glove>, GlobalMenu_Equipment},
    {Look::GloveDrawn, CanImproveGear<Kind::Glove>, GlobalMenu_Equipment_Tab_Glove},
    {Look::HelmetDrawn, CanImproveGear<Kind::Helmet>, GlobalMenu_Equipment},
    {Look::HelmetDrawn, CanImproveGear<Kind::Helmet>, GlobalMenu_Equipment_Tab_Helmet},
    {Look::ArtifactDrawn, CanMergeRelic, GlobalMenu_Ability},
    {Look::ArtifactDrawn, CanMergeRelic, GlobalMenu_Ability_Tab_Artifact},

    {Look::SummonGifts, IsSummonGiftWaiting, GlobalMenu_Gacha},

    {Look::Sets, CanRaiseSet<Kind::Weapon>, Equipment_Inventory_Collection_Weapon},
    {Look::Sets, CanRaiseSet<Kind::Weapon>, Collection_Equipment_Tab_Weapon},
    {Look::Sets, CanRaiseSet<Kind::Armor>, Equipment_Inventory_Collection_Armor},
    {Look::Sets, CanRaiseSet<Kind::Armor>, Collection_Equipment_Tab_Armor},
    {Look::Sets, CanRaiseSet<Kind::Glove>, Equipment_Inventory_Collection_Glove},
    {Look::Sets, CanRaiseSet<Kind::Glove>, Collection_Equipment_Tab_Glove},
    {Look::Sets, CanRaiseSet<Kind::Helmet>, Equipment_Inventory_Collection_Helmet},
    {Look::Sets, CanRaiseSet<Kind::Helmet>, Collection_Equipment_Tab_Helmet},
    {Look::Sets, CanRaiseSkillSet, Skill_Inventory_Collection},
    {Look::Sets, CanRaiseSet<Kind::ActiveSkill>, Collection_Skill_Tab_Active},
    {Look::Sets, CanRaiseSet<Kind::PassiveSkill>, Collection_Skill_Tab_Passive},

    {Look::Skills, CanRaiseSkill, GlobalMenu_Skill},
    {Look::Skills, CanRaiseSkillSet, GlobalMenu_Skill},
    {Look::PassiveSkills, CanRaisePassiveSkill, GlobalMenu_Skill_Tab_Passive},

    {Look::Album, CanRaiseTrophy, GlobalMenu_Collection},
    {Look::Album, CanMakeTreasure, GlobalMenu_Collection},
    {Look::Album, CanMakeTreasure, GlobalMenu_Collection_Tab_Product},

    {Look::Classes, AbilityClassGradeCheckSystem::IsChallengeOpen, GlobalMenu_Ability},
    {Look::Classes, AbilityClassGradeCheckSystem::IsChallengeOpen, GlobalMenu_Ability_Tab_Class},

    {Look::Partners, CanMeetOrRaisePartner, GlobalMenu_Ability},
    {Look::Partners, CanMeetOrRaisePartner, GlobalMenu_Ability_Tab_Partner},
    {Look::Partners, CanMeetPartner, Partner_Summon_Button},

    {Look::Fairies, CanCallOrPromoteFairy, GlobalMenu_Pet},
    {Look::Fairies, CanCallFairy, GlobalMenu_Pet_Tab_Gacha},

    {Look::Boxes, HasBoxes, GlobalMenu_Equipment},
    {Look::Boxes, HasBoxes, GlobalMenu_Equipment_Tab_ConsumeItemInventory},

    {Look::ContentsOfDay, HasFreeDungeonPlays, GlobalMenu_Contents},
    {Look::Contents, IsPosterWaiting, GlobalMenu_Contents},
    {Look::Contents, IsStoryWaiting, GlobalMenu_Contents},
    {Look::ContentsOfDay, IsChallengeWaiting, GlobalMenu_Contents},
    {Look::ContentsOfDay, IsChallengeWaiting, GlobalMenu_Contents_Tab_Second},
};

struct DrawDots {
  std::string_view pool;  // the end of its key
  Look drawn;
  NewIconObjectEnum levelReward;
};

constexpr DrawDots kDraws[] = {
    {"_Gacha_Weapon", Look::WeaponDrawn, GachaLevelRewardWeapon},
    {"_Gacha_Armor", Look::ArmorDrawn, GachaLevelRewardArmor},
    {"_Gacha_Glove", Look::GloveDrawn, GachaLevelRewardGlove},
    {"_Gacha_Helmet", Look::HelmetDrawn, GachaLevelRewardHelmet},
    {"_Gacha_Artifact", Look::ArtifactDrawn, None},
};

AlarmNewIconAreaSystem& Dots() {
  return AlarmManager::GetInstance().NewIconAreaSys;
}

// What was waiting when somebody looked last, by the rows of the conditions.
struct Known {
  std::array<bool, std::size(kConditions)> isWaiting{};
};

bool IsAnythingBehind(NewIconObjectEnum dot) {
  for (size_t row = 0; row < std::size(kConditions); ++row)
    if (kConditions[row].dot == dot && RunData<Known>().isWaiting[row]) return true;
  return false;
}

// Once: not again before nothing was there and something new has come.
enum class Told { Again, Once };

void Check(Look when, Told told = Told::Again) {
  for (size_t row = 0; row < std::size(kConditions); ++row) {
    const Condition& condition = kConditions[row];
    if (condition.when != when) continue;
    const bool isWaiting = condition.isWaiting();
    const bool wasWaiting = std::exchange(RunData<Known>().isWaiting[row], isWaiting);
    // Whoever looks at a menu needs no dot that leads to it.
    const bool isSeen = Screen<GlobalMenuUIManager>().IsMenuOpen(condition.dot);
    if (isSeen || (wasWaiting && !IsAnythingBehind(condition.dot))) {
      Dots().OnHide(condition.dot);
    } else if (isWaiting && (told == Told::Again || !wasWaiting)) {
      Dots().OnShow(condition.dot);
    }
  }
}

}  // namespace

void AlarmStartSystem::OnStartAlarm() {
  Check(Look::ShopGoods);
}

void AlarmGachaSystem::OnCheckGachaThenNewIconsOn(std::string_view gachaKey) {
  for (const DrawDots& draw : kDraws) {
    if (!gachaKey.ends_with(draw.pool)) continue;
    Check(draw.drawn);
    if (draw.drawn != Look::ArtifactDrawn) Check(Look::Skills);
  }
}

void AlarmGachaLevelRewardNewSystem::OnNew(std::string_view gachaKey, bool isWaiting) {
  for (const DrawDots& draw : kDraws)
    if (gachaKey.ends_with(draw.pool) && draw.levelReward != None)
      isWaiting ? Dots().OnShow(draw.levelReward) : Dots().OnHide(draw.levelReward);
}

void AlarmGachaLevelRewardNewSystem::OnCheckGlobalMenuNewIcon() {
  Check(Look::SummonGifts);
}

void AlarmArtifactSystem::OnCheckArtifactToGlobalMenuNewIcon() {
  Check(Look::ArtifactDrawn);
}

void AlarmEquipmentSystem::OnFirstCheckGlobalNewIcon() {
  for (const Look look :
       {Look::WeaponDrawn, Look::ArmorDrawn, Look::GloveDrawn, Look::HelmetDrawn, Look::Skills})
    Check(look);
}

void AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon() {
  Check(Look::Sets);
}

void AlarmSkillSystem::OnCheckSkillNewIcon() {
  Check(Look::Skills);
}

void AlarmSkillSystem::OnCheckPassiveSkillTab() {
  Check(Look::PassiveSkills);
  Check(Look::Sets);
}

void AlarmCollectionSystem::OnFirstCheckCollectionGlobalAndProductTab() {
  Check(Look::Album);
}

void AlarmClassSystem::OnCheckClassNewIcon() {
  Check(Look::Classes);
}

void AlarmClassSystem::OnStageReached() {
  int stage = 0;
  if (AbilityClassGradeCheckSystem::IsFullClear()) return;
  if (AbilityClassGradeCheckSystem::IsCorrectConditionStageLevel(stage) &&
      stage == GetData::PlayerMainStageData()->StageLevel)
    Check(Look::Classes);
}

void AlarmPartnerSystem::OnCheckPartnerNewIcon() {
  Check(Look::Partners);
}

void AlarmFairySystem::OnCheckFairyNewIcon() {
  Check(Look::Fairies);
}

void AlarmMenuSystem::OnMonitoring() {
  for (const Look look :
       {Look::WeaponDrawn, Look::ArmorDrawn, Look::GloveDrawn, Look::HelmetDrawn, Look::ArtifactDrawn,
        Look::Skills, Look::Album, Look::Partners, Look::Fairies, Look::Contents, Look::ContentsOfDay})
    Check(look, Told::Once);
}

void AlarmMenuSystem::OnStageReached() {
  OnMonitoring();
  for (const auto& [key, content] : ContentSTO::GetInstance().InfoDic)
    if (OpenCheckSystem::GetStageOpenConditionLevel(key) == GetData::PlayerMainStageData()->StageLevel)
      Dots().OnShow(GlobalMenu_Contents);
}

void AlarmMenuSystem::OnNewDay() {
  Check(Look::ContentsOfDay);
}

void AlarmInventoryConsumeItemNewSystem::OnMonitoringCheckConsumeItem() {
  Check(Look::Boxes, Told::Once);
}

}  // namespace Tessera
