#include "quests/growth_alarms.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_growth.h"
#include "companions/partners/partner_draws.h"
#include "companions/partners/partners.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_rules.h"
#include "growth/relics/artifact_table.h"
#include "growth/relics/artifacts.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equipment_table.h"
#include "items/item_holdings.h"
#include "quests/unlocks.h"
#include "skills/skill_data_info.h"
#include "skills/skill_tables.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

using OpenCheckSystem::IsOpen;

bool AlarmEquipmentSystem::CanImprove(ItemTypeEnum kind) {
  return !BatchMergeUISystem::MissingForBatchMerge(kind) ||
         !StatEquipmentCompareSystem::GetBetterThanWorn(kind).empty();
}

bool AlarmEquipmentCollectionSystem::CanRaise(ItemTypeEnum kind) {
  const bool isOfSkills = kind == ItemTypeEnum::ActiveSkill || kind == ItemTypeEnum::PassiveSkill;
  const auto& sets = isOfSkills ? SkillSTO::GetInstance().SkillCollectionInfoDic
                                : EquipmentSTO::GetInstance().EquipmentCollectionInfoDic;
  return std::ranges::any_of(sets, [kind](const auto& set) {
    return set.second.MemberType() == kind && !CollectionSets::IsMaxLevel(set.first) &&
           CollectionSets::IsPossibleUpgrade(set.first);
  });
}

bool AlarmSkillSystem::CanRaise(ItemTypeEnum kind) {
  return std::ranges::any_of(*GetData::PlayerInventoryData()->SkillInventoryDic, [kind](const auto& skill) {
    const std::string& key = skill.first;
    return IsPassiveSkill(key) == (kind == ItemTypeEnum::PassiveSkill) && !SkillCheckSystem::IsMax(key) &&
           SkillCheckSystem::IsUpgradePossible(key);
  });
}

bool AlarmArtifactSystem::CanMerge() {
  return std::ranges::any_of(ArtifactSTO::GetInstance().Dic, [](const auto& relic) {
    return !ItemArtifactSystem::IsMaxLevel(relic.first) &&
           ItemGetInventorySystem::IsEnoughItem(relic.first, relic.second.Level_Up_Need_Amount);
  });
}

bool AlarmCollectionSystem::CanRaiseTrophy() {
  return IsOpen("Content_Collection") &&
         std::ranges::any_of(CollectionSTO::GetInstance().CollectionMaterialInfoDic, [](const auto& page) {
           return CollectionMaterialUpgradeSystem::IsUpgradePossible(page.first);
         });
}

bool AlarmCollectionSystem::CanMakeTreasure() {
  return IsOpen("Collection_Product") &&
         std::ranges::any_of(CollectionSTO::GetInstance().CollectionProductInfoDic, [](const auto& product) {
           return CollectionProductCheckSystem::IsMakePossible(product.first);
         });
}

bool AlarmPartnerSystem::CanMeet() {
  const PetSummonInfo& summons = *PetSummonInfoSystem::GetPetSummonInfo("Pet_Summon_Partner_Soul_Stone");
  return IsOpen("Partner") &&
         ItemGetInventorySystem::IsEnoughItem(summons.Gacha_Need_Item_Key, summons.Gacha_Need_Item_Amount);
}

bool AlarmPartnerSystem::CanRaise() {
  return IsOpen("Partner") &&
         std::ranges::any_of(*InventoryOf(ItemTypeEnum::Partner), [](const auto& partner) {
           return PartnerCheckSystem::IsPossibleMergeOrLevelUp(partner.second);
         });
}

bool AlarmFairySystem::CanCall() {
  const Price call = PetFairyDrawSystem::GetPrice(PetFairyGachaInfoKeyEnum::Pet_Ruby_Gacha, 1);
  return IsOpen("Menu_Pet_Fairy") && !PetFairyCheckSystem::IsInventoryMaxAfterGacha(1) &&
         ItemGetInventorySystem::IsEnoughItem(call.ItemKey, call.Amount);
}

bool AlarmFairySystem::CanPromote() {
  return std::ranges::any_of(PetFairyDataInfoSystem::GetFairyList(), [](const ItemInventoryData* fairy) {
    return PetFairyPromoteSystem.IsPossible(fairy->ItemId);
  });
}

bool AlarmInventoryConsumeItemNewSystem::HasBoxes() {
  return std::ranges::any_of(*InventoryOf(ItemTypeEnum::RandomBox), [](const auto& entry) {
    return entry.second.ItemType == ItemTypeEnum::RandomBox && entry.second.Amount > 0;
  });
}

}  // namespace Tessera
