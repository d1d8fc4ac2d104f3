// Pieces of equipment that add a stat together: a set rises by one level once all its pieces have reached the
// next mark, and each of its levels makes the hero stronger.
//
//   if (EquipmentCollectionCheckSystem::IsMaxLevel(key) ||
//       !EquipmentCollectionCheckSystem::IsPossibleUpgrade(key)) return;
//   EquipmentCollectionRecordSystem::OnUpgradeToRecord(key);
//   StatEquipmentCollectionStatToDicSystem::SetCalculateToDic();
#pragma once

#include <string_view>

#include "items/gear/equipment_table.h"

namespace Tessera {

namespace EquipmentCollectionInfoSystem {
// An unknown key is reported and gives nullptr.
const EquipmentCollectionInfo* GetCollectionInfo(std::string_view collectionKey);
// The level that each piece needs for the set's next one.
int GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel);
// The set's next level; the highest one stays.
int GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel);
}  // namespace EquipmentCollectionInfoSystem

namespace EquipmentCollectionRecordSystem {
int GetCollectionSetItemLevel(std::string_view collectionKey);
void OnUpgradeToRecord(std::string_view collectionKey);
}  // namespace EquipmentCollectionRecordSystem

namespace EquipmentCollectionCheckSystem {
bool IsMaxLevel(std::string_view collectionKey);
// Doesn't look at the highest level.
bool IsPossibleUpgrade(std::string_view collectionKey);
}  // namespace EquipmentCollectionCheckSystem

}  // namespace Tessera
