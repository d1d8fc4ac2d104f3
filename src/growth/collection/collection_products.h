// What the workshop makes: treasures, which strengthen the hero with every level, and goods for the bag. Both
// are made of items that a recipe lists.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/button_needs.h"
#include "growth/collection/collection_tables.h"
#include "items/item_records.h"

namespace Tessera {

// --- Treasures

namespace CollectionProductDataInfoSystem {
// An unknown key is reported and gives nullptr.
const CollectionProductInfo* GetProductInfo(std::string_view productKey);
ItemList GetProductRecipeItemList(std::string_view productKey);
int GetProductLevel(std::string_view productKey);
// What it adds now and at the next level.
std::string GetProductDesc(std::string_view productKey, int level);
}  // namespace CollectionProductDataInfoSystem

namespace CollectionProductCheckSystem {
int GetMaxLevel(std::string_view productKey);
bool IsMaxLevel(std::string_view productKey);
// For the next level.
Missing MissingForMake(std::string_view productKey);
inline bool IsMakePossible(std::string_view productKey) {
  return !MissingForMake(productKey);
}
}  // namespace CollectionProductCheckSystem

namespace CollectionProductUpgradeSystem {
// Spends the recipe for one level, or tells why not.
void OnMakeProduct(std::string_view productKey);
}  // namespace CollectionProductUpgradeSystem

// --- Goods

namespace CollectionInventoryProductDataInfoSystem {
// An unknown key is reported and gives nullptr.
const CollectionInventoryProductInfo* GetInventoryProductInfo(std::string_view itemKey);
ItemList GetInventoryProductRecipeItemList(std::string_view itemKey);
Missing MissingForMake(std::string_view itemKey);
inline bool IsMakePossible(std::string_view itemKey) {
  return !MissingForMake(itemKey);
}
// Spends the recipe and puts what it makes into the bag, or tells what is missing.
void OnMakeInventoryProduct(std::string_view itemKey);
}  // namespace CollectionInventoryProductDataInfoSystem

}  // namespace Tessera
