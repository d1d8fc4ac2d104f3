#include "items/gear/equipment_sets.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"

namespace Tessera {

const EquipmentCollectionInfo* EquipmentCollectionInfoSystem::GetCollectionInfo(
    std::string_view collectionKey) {
  const EquipmentCollectionInfo* set =
      EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.Find(collectionKey);
  if (!set) CustomLog::ErrorStop("EquipmentCollectionInfo > Fault Key >" + std::string(collectionKey));
  return set;
}

int EquipmentCollectionInfoSystem::GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel) {
  const EquipmentCollectionInfo* set = GetCollectionInfo(collectionKey);
  if (!set) return 0;
  return currentSetLevel == 0 ? set->Start_Level : currentSetLevel * set->Level_Section;
}

int EquipmentCollectionInfoSystem::GetNextLevelCheckByMaxLevel(std::string_view collectionKey,
                                                               int currentLevel) {
  const EquipmentCollectionInfo* set = GetCollectionInfo(collectionKey);
  return set ? std::max(currentLevel, std::min(currentLevel + 1, set->Section_Level_Max)) : currentLevel;
}

int EquipmentCollectionRecordSystem::GetCollectionSetItemLevel(std::string_view collectionKey) {
  const CollectionMaterialRowData* record =
      GetData::PlayerCollectionData()->CollectionEquipmentDic->Find(collectionKey);
  return record ? record->Level : 0;
}

void EquipmentCollectionRecordSystem::OnUpgradeToRecord(std::string_view collectionKey) {
  auto& record = (*GetData::PlayerCollectionData()->CollectionEquipmentDic)[collectionKey];
  record.ItemKey = collectionKey;
  ++record.Level;
}

bool EquipmentCollectionCheckSystem::IsMaxLevel(std::string_view collectionKey) {
  const EquipmentCollectionInfo* set = EquipmentCollectionInfoSystem::GetCollectionInfo(collectionKey);
  return !set ||
         EquipmentCollectionRecordSystem::GetCollectionSetItemLevel(collectionKey) >= set->Section_Level_Max;
}

bool EquipmentCollectionCheckSystem::IsPossibleUpgrade(std::string_view collectionKey) {
  const EquipmentCollectionInfo* set = EquipmentCollectionInfoSystem::GetCollectionInfo(collectionKey);
  if (!set) return false;
  const int mark = EquipmentCollectionInfoSystem::GetNextTargetLevel(
      collectionKey, EquipmentCollectionRecordSystem::GetCollectionSetItemLevel(collectionKey));
  return std::ranges::all_of(set->Collection_Item_Keys, [mark](const std::string& itemKey) {
    return EquipmentInventoryRecordSystem::GetEquipItemLevel(itemKey) >= mark;
  });
}

}  // namespace Tessera
