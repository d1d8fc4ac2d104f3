// Sets of gear and sets of skills: a set rises by one level once all its members have reached the next mark,
// and each of its levels makes the hero stronger.
//
//   if (CollectionSets::IsMaxLevel(key) || !CollectionSets::IsPossibleUpgrade(key)) return;
//   CollectionSets::OnUpgradeToRecord(key);
//   StatEquipmentCollectionStatToDicSystem::SetCalculateToDic();  // skills have theirs
#pragma once

#include <string_view>

#include "growth/collection/set_info.h"

namespace Tessera {

namespace CollectionSets {
// An unknown key is reported and gives nullptr.
const CollectionSetInfo* GetCollectionInfo(std::string_view collectionKey);
// The level that each member needs for the set's next one.
int GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel);
// The set's next level; the highest one stays.
int GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel);

int GetCollectionSetItemLevel(std::string_view collectionKey);
void OnUpgradeToRecord(std::string_view collectionKey);

bool IsMaxLevel(std::string_view collectionKey);
// Doesn't look at the highest level.
bool IsPossibleUpgrade(std::string_view collectionKey);
}  // namespace CollectionSets

// As gear and skills call them.
namespace EquipmentCollectionInfoSystem = CollectionSets;
namespace EquipmentCollectionRecordSystem = CollectionSets;
namespace EquipmentCollectionCheckSystem = CollectionSets;
namespace SkillCollectionInfoSystem = CollectionSets;
namespace SkillCollectionRecordSystem = CollectionSets;
namespace SkillCollectionCheckSystem = CollectionSets;

}  // namespace Tessera
