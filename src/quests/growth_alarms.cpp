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
#include "contents/dungeon/dungeon_rules.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "growth/classes/class_grades.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_rules.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "quests/alarm_manager.h"
#include "quests/unlocks.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/purchases/purchase_records.h"
#include "skills/skill_data_info.h"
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
  BoxOpened,
  Sets,
  Skills,
  PassiveSkills,
  Album,
  Classes,
  Partners,
  Fairies,
  Boxes,
};

// A press puts out what a row has lit, unless the dot follows the state of things by itself.
enum class Dot { IsLit, Follows };

struct Condition {
  Look when;
  bool (*isWaiting)();
  NewIconObjectEnum dot;
  Dot way = Dot::IsLit;
};

bool Always() {
  return true;
}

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
bool CanMergeOrWearBetter() {
  return CanMerge<kind>() || !StatEquipmentCompareSystem::GetBetterThanWorn(kind).empty();
}

template <Kind kind>
bool CanRaiseSet() {
  return std::ranges::any_of(EquipmentSTO::GetInstance().EquipmentCollectionInfoDic, [](const auto& set) {
    return set.second.Equipment_Item_Type == kind && !EquipmentCollectionCheckSystem::IsMaxLevel(set.first) &&
           EquipmentCollectionCheckSystem::IsPossibleUpgrade(set.first);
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
  return PurchaseCheckSystem::IsFreeWaiting() || PurchaseMonthlyCheckSystem::IsAnyWaiting();
}

constexpr Condition kConditions[] = {
    {Look::ShopGoods, HasShopGoods, MainIconShop, Dot::Follows},
    {Look::ShopGoods, PurchaseMonthlyCheckSystem::IsAnyWaiting, Shop_Monthly_Tab, Dot::Follows},

    {Look::WeaponDrawn, CanMergeOrWearBetter<Kind::Weapon>, GlobalMenu_Equipment},
    {Look::WeaponDrawn, CanMergeOrWearBetter<Kind::Weapon>, GlobalMenu_Equipment_Tab_Weapon},
    {Look::ArmorDrawn, CanMergeOrWearBetter<Kind::Armor>, GlobalMenu_Equipment},
    {Look::ArmorDrawn, CanMergeOrWearBetter<Kind::Armor>, GlobalMenu_Equipment_Tab_Armor},
    {Look::GloveDrawn, CanMergeOrWearBetter<Kind::Glove>, GlobalMenu_Equipment},
    {Look::GloveDrawn, CanMergeOrWearBetter<Kind::Glove>, GlobalMenu_Equipment_Tab_Glove},
    {Look::HelmetDrawn, CanMergeOrWearBetter<Kind::Helmet>, GlobalMenu_Equipment},
    {Look::HelmetDrawn, CanMergeOrWearBetter<Kind::Helmet>, GlobalMenu_Equipment_Tab_Helmet},
    {Look::ArtifactDrawn, Always, GlobalMenu_Ability},

    {Look::BoxOpened, CanMergeOrWearBetter<Kind::Weapon>, GlobalMenu_Equipment_Tab_Weapon},
    {Look::BoxOpened, CanMergeOrWearBetter<Kind::Armor>, GlobalMenu_Equipment_Tab_Armor},
    {Look::BoxOpened, CanMergeOrWearBetter<Kind::Glove>, GlobalMenu_Equipment_Tab_Glove},
    {Look::BoxOpened, CanMergeOrWearBetter<Kind::Helmet>, GlobalMenu_Equipment_Tab_Helmet},

    {Look::Sets, CanRaiseSet<Kind::Weapon>, Equipment_Inventory_Collection_Weapon, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Weapon>, Collection_Equipment_Tab_Weapon, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Armor>, Equipment_Inventory_Collection_Armor, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Armor>, Collection_Equipment_Tab_Armor, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Glove>, Equipment_Inventory_Collection_Glove, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Glove>, Collection_Equipment_Tab_Glove, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Helmet>, Equipment_Inventory_Collection_Helmet, Dot::Follows},
    {Look::Sets, CanRaiseSet<Kind::Helmet>, Collection_Equipment_Tab_Helmet, Dot::Follows},

    {Look::Skills, CanRaiseSkill, GlobalMenu_Skill},
    {Look::PassiveSkills, CanRaisePassiveSkill, GlobalMenu_Skill_Tab_Passive},

    {Look::Album, CanRaiseTrophy, GlobalMenu_Collection},
    {Look::Album, CanMakeTreasure, GlobalMenu_Collection},
    {Look::Album, CanMakeTreasure, GlobalMenu_Collection_Tab_Product},

    {Look::Classes, AbilityClassGradeCheckSystem::IsChallengeOpen, GlobalMenu_Ability},
    {Look::Classes, AbilityClassGradeCheckSystem::IsChallengeOpen, GlobalMenu_Ability_Tab_Class,
     Dot::Follows},

    {Look::Partners, CanMeetOrRaisePartner, GlobalMenu_Ability},
    {Look::Partners, CanMeetOrRaisePartner, GlobalMenu_Ability_Tab_Partner, Dot::Follows},
    {Look::Partners, CanMeetPartner, Partner_Summon_Button, Dot::Follows},

    {Look::Fairies, CanCallOrPromoteFairy, GlobalMenu_Pet, Dot::Follows},
    {Look::Fairies, CanCallFairy, GlobalMenu_Pet_Tab_Gacha, Dot::Follows},

    {Look::Boxes, HasBoxes, GlobalMenu_Equipment},
    {Look::Boxes, HasBoxes, GlobalMenu_Equipment_Tab_ConsumeItemInventory, Dot::Follows},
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
    if (isWaiting && !isSeen) {
      if (told == Told::Again || !wasWaiting) Dots().OnShow(condition.dot);
    } else if (isSeen || condition.way == Dot::Follows) {
      Dots().OnHide(condition.dot);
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

void AlarmGachaLevelRewardNewSystem::OnNew(std::string_view gachaKey) {
  for (const DrawDots& draw : kDraws)
    if (gachaKey.ends_with(draw.pool) && draw.levelReward != None) Dots().OnShow(draw.levelReward);
}

void AlarmEquipmentSystem::OnFirstCheckGlobalNewIcon() {
  Check(Look::BoxOpened);
  Check(Look::Skills);
}

void AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon() {
  Check(Look::Sets);
}

void AlarmSkillSystem::OnCheckSkillNewIcon() {
  Check(Look::Skills);
}

void AlarmSkillSystem::OnCheckPassiveSkillTab() {
  Check(Look::PassiveSkills);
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
  for (const Look look : {Look::Album, Look::Partners, Look::Fairies}) Check(look, Told::Once);
}

void AlarmMenuSystem::OnStageReached() {
  OnMonitoring();
  if (GetData::PlayerMainStageData()->StageLevel ==
      OpenCheckSystem::GetStageOpenConditionLevel("Content_Dungeon"))
    ShowDotOfFreeDungeonPlays();
}

void AlarmInventoryConsumeItemNewSystem::OnMonitoringCheckConsumeItem() {
  Check(Look::Boxes, Told::Once);
}

}  // namespace Tessera
