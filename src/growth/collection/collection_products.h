// The products that the player makes in the album: treasures, which make the hero stronger with each level,
// and goods for the inventory. Both are made from the items of a recipe.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/button_needs.h"
#include "growth/collection/collection_tables.h"
#include "items/item_records.h"

namespace Tessera {

// --- Treasures

namespace CollectionProductDataInfoSystem {
// Reports an unknown key and returns nullptr.
const CollectionProductInfo* GetProductInfo(std::string_view productKey);
ItemList GetProductRecipeItemList(std::string_view productKey);
int GetProductLevel(std::string_view productKey);
// Describes the treasure's bonus at `level` and at the next level.
std::string GetProductDesc(std::string_view productKey, int level);
}  // namespace CollectionProductDataInfoSystem

namespace CollectionProductCheckSystem {
int GetMaxLevel(std::string_view productKey);
bool IsMaxLevel(std::string_view productKey);
// Returns what is missing for the next level.
Missing MissingForMake(std::string_view productKey);
inline bool IsMakePossible(std::string_view productKey) {
  return !MissingForMake(productKey);
}
}  // namespace CollectionProductCheckSystem

namespace CollectionProductUpgradeSystem {
// Pays the recipe for one level, or shows why that isn't possible.
void OnMakeProduct(std::string_view productKey);
}  // namespace CollectionProductUpgradeSystem

// --- Goods

namespace CollectionInventoryProductDataInfoSystem {
// Reports an unknown key and returns nullptr.
const CollectionInventoryProductInfo* GetInventoryProductInfo(std::string_view itemKey);
ItemList GetInventoryProductRecipeItemList(std::string_view itemKey);
Missing MissingForMake(std::string_view itemKey);
inline bool IsMakePossible(std::string_view itemKey) {
  return !MissingForMake(itemKey);
}
// Pays the recipe and adds the product to the inventory, or shows what is missing.
void OnMakeInventoryProduct(std::string_view itemKey);
}  // namespace CollectionInventoryProductDataInfoSystem

}  // namespace Tessera
