#include "growth/collection/set_rules.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "growth/growth_records.h"
#include "items/gear/equipment_table.h"
#include "items/item_holdings.h"
#include "skills/skill_tables.h"

namespace Tessera {

namespace {

OrderedMap<std::string, CollectionMaterialRowData>& LevelsOf(const CollectionSetInfo& set) {
  CollectionPlayData& collection = *GetData::PlayerCollectionData();
  return set.IsOfSkills() ? *collection.CollectionSkillDic : *collection.CollectionEquipmentDic;
}

}  // namespace

const CollectionSetInfo* CollectionSets::GetCollectionInfo(std::string_view collectionKey) {
  const CollectionSetInfo* set = EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.Find(collectionKey);
  if (!set) set = SkillSTO::GetInstance().SkillCollectionInfoDic.Find(collectionKey);
  if (!set) {
    const bool isOfSkills = collectionKey.starts_with("Collection_Skill");
    CustomLog::ErrorStop(
        (isOfSkills ? "GetCollectionInfo Fault Key : " : "EquipmentCollectionInfo > Fault Key >") +
        std::string(collectionKey));
  }
  return set;
}

int CollectionSets::GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  if (!set) return 0;
  return currentSetLevel == 0 ? set->Start_Level : currentSetLevel * set->Level_Section;
}

int CollectionSets::GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  return set && currentLevel < set->Section_Level_Max ? currentLevel + 1 : currentLevel;
}

int CollectionSets::GetCollectionSetItemLevel(std::string_view collectionKey) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  const CollectionMaterialRowData* record = set ? LevelsOf(*set).Find(collectionKey) : nullptr;
  return record ? record->Level : 0;
}

void CollectionSets::OnUpgradeToRecord(std::string_view collectionKey) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  if (!set) return;
  CollectionMaterialRowData& record = LevelsOf(*set)[collectionKey];
  record.ItemKey = collectionKey;
  ++record.Level;
}

bool CollectionSets::IsMaxLevel(std::string_view collectionKey) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  return !set || GetCollectionSetItemLevel(collectionKey) >= set->Section_Level_Max;
}

bool CollectionSets::IsPossibleUpgrade(std::string_view collectionKey) {
  const CollectionSetInfo* set = GetCollectionInfo(collectionKey);
  if (!set) return false;
  const int neededLevel = GetNextTargetLevel(collectionKey, GetCollectionSetItemLevel(collectionKey));
  const auto& held = *InventoryOf(set->MemberType());
  return std::ranges::all_of(set->Collection_Item_Keys, [&](const std::string& itemKey) {
    const ItemInventoryData* member = held.Find(itemKey);
    return member && member->IsGet && member->Level >= neededLevel;
  });
}

}  // namespace Tessera
