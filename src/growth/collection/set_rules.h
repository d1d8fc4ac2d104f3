// Rules for sets of gear and sets of skills. A set can be raised by one level once all its members have the
// required level. Each level of a set makes the hero stronger.
//
//   if (CollectionSets::IsMaxLevel(key) || !CollectionSets::IsPossibleUpgrade(key)) return;
//   CollectionSets::OnUpgradeToRecord(key);
//   StatEquipmentCollectionStatToDicSystem::SetCalculateToDic();  // or StatSkillCollectionStatToDicSystem
#pragma once

#include <string_view>

#include "growth/collection/set_table.h"

namespace Tessera {

namespace CollectionSets {
// Reports an unknown key and returns nullptr.
const CollectionSetInfo* GetCollectionInfo(std::string_view collectionKey);
// Returns the level that each member needs for the set's next level.
int GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel);
// Returns the set's next level, or the current one if it is the highest.
int GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel);

int GetCollectionSetItemLevel(std::string_view collectionKey);
void OnUpgradeToRecord(std::string_view collectionKey);

bool IsMaxLevel(std::string_view collectionKey);
// Whether all members have the required level. Doesn't check whether the set is already at its highest level.
bool IsPossibleUpgrade(std::string_view collectionKey);
}  // namespace CollectionSets

// Other names of CollectionSets, for sets of gear and for sets of skills.
namespace EquipmentCollectionInfoSystem = CollectionSets;
namespace EquipmentCollectionRecordSystem = CollectionSets;
namespace EquipmentCollectionCheckSystem = CollectionSets;
namespace SkillCollectionInfoSystem = CollectionSets;
namespace SkillCollectionRecordSystem = CollectionSets;
namespace SkillCollectionCheckSystem = CollectionSets;

}  // namespace Tessera
