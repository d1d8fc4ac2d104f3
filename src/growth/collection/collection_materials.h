// The trophies that monsters drop. Each has a page in the album. Copies of the trophy pay for the page's
// levels, and each level makes the hero stronger:
//
//   while (CollectionMaterialUpgradeSystem::IsUpgradePossible(key))
//     CollectionMaterialUpgradeSystem::OnUpgradeMaterial(key);
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "core/screens/button_needs.h"
#include "growth/collection/collection_tables.h"

namespace Tessera {

namespace CollectionDataInfoSystem {
// Reports an unknown key and returns nullptr.
const CollectionMaterialInfo* GetMaterialInfo(std::string_view materialKey);
int GetMaterialMaxLevel(std::string_view materialKey);
int GetMaterialLevel(std::string_view materialKey);
// Return the bonus of a page at a level, with and without the name of the stat.
std::string GetStatDescription(std::string_view materialKey, int level);
std::string GetStatValueText(std::string_view materialKey, int level);
// The next and previous page of the album. The last page is its own next page; the first has no previous one
// and returns "".
std::string GetNextMaterialCollectionKey(std::string_view currentKey);
std::string GetPrevMaterialCollectionKey(std::string_view currentKey);
}  // namespace CollectionDataInfoSystem

namespace CollectionCheckSystem {
bool IsMaxLevel(std::string_view materialKey);
bool IsFirstKey(std::string_view currentKey);
bool IsLastKey(std::string_view currentKey);
}  // namespace CollectionCheckSystem

namespace CollectionMaterialUpgradeSystem {
int64_t GetMaterialUpgradeNeedAmount(std::string_view materialKey, int materialLevel);
// Returns what is missing for the next level.
Missing MissingForUpgrade(std::string_view materialKey);
inline bool IsUpgradePossible(std::string_view materialKey) {
  return !MissingForUpgrade(materialKey);
}
// Buys one level with copies. If there are too few, tells the player and returns false. Doesn't check the
// maximum level.
bool OnUpgradeMaterial(std::string_view materialKey);
}  // namespace CollectionMaterialUpgradeSystem

}  // namespace Tessera
