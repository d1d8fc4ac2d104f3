#include "items/gear/equipment_sets.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"

namespace Tessera {

namespace {

int LevelOf(std::string_view collectionKey) {
  const CollectionMaterialRowData* set =
      GetData::PlayerCollectionData()->CollectionEquipmentDic->Find(collectionKey);
  return set ? set->Level : 0;
}

const EquipmentCollectionInfo* InfoOf(std::string_view collectionKey) {
  return EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.Find(collectionKey);
}

}  // namespace

bool EquipmentCollectionCheckSystem::IsMaxLevel(std::string_view collectionKey) {
  const EquipmentCollectionInfo* set = InfoOf(collectionKey);
  return !set || LevelOf(collectionKey) >= set->Section_Level_Max;
}

bool EquipmentCollectionCheckSystem::IsPossibleUpgrade(std::string_view collectionKey) {
  const EquipmentCollectionInfo* set = InfoOf(collectionKey);
  if (!set) return false;
  const int level = LevelOf(collectionKey), mark = level == 0 ? set->Start_Level : level * set->Level_Section;
  return std::ranges::all_of(set->Collection_Item_Keys, [mark](const std::string& itemKey) {
    return EquipmentInventoryRecordSystem::GetEquipItemLevel(itemKey) >= mark;
  });
}

}  // namespace Tessera
