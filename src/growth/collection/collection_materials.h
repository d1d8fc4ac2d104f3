// The trophies that monsters leave, a page of the album each. Copies raise a page by a level, and every level
// makes the hero stronger:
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
// An unknown key is reported and gives nullptr.
const CollectionMaterialInfo* GetMaterialInfo(std::string_view materialKey);
int GetMaterialMaxLevel(std::string_view materialKey);
int GetMaterialLevel(std::string_view materialKey);
// What the page adds at a level, with and without the name of the stat.
std::string GetStatDescription(std::string_view materialKey, int level);
std::string GetStatValueText(std::string_view materialKey, int level);
// The neighbours in the album. Nothing stands before the first page; the last one follows itself.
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
// For the next level.
Missing MissingForUpgrade(std::string_view materialKey);
inline bool IsUpgradePossible(std::string_view materialKey) {
  return !MissingForUpgrade(materialKey);
}
// Pays one level with copies; false, and the player told, when there are too few.
bool OnUpgradeMaterial(std::string_view materialKey);
}  // namespace CollectionMaterialUpgradeSystem

}  // namespace Tessera
