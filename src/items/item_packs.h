// Packs of items. A rolled list contains only the rows whose chance has succeeded. An unrolled list contains
// all rows with their chances, to show them to the player or to roll them later with ItemDropChanceSystem.
// Both are empty if the pack is unknown.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace ItemPackSystem {
ItemList GetItemPackList(std::string_view packKey);
ItemList GetItemPackOriginList(std::string_view packKey);  // not rolled: all rows with their chances
ItemList GetItemPackListPer(std::string_view packKey, int per);

// These three describe the first item of the pack. If the pack is unknown, they report it and return "" or 0.
std::string GetFirstItemIcon(std::string_view packKey);
std::string GetFirstItemKey(std::string_view packKey);
int64_t GetFirstItemAmount(std::string_view packKey);
// The item's key is empty if the pack is unknown.
ItemInventoryData GetFirstPackItem(std::string_view packKey);
}  // namespace ItemPackSystem

namespace ItemDropChanceSystem {
// Rolls the chance of each item and removes those that fail.
void OnApplyChance(ItemList& stageItemList);
// Rolls the chance of each item and returns those that succeed.
ItemList GetApplyChance(const ItemList& itemList);
// Multiplies each amount by its chance instead of rolling, for many rewards at once.
void OnApplyChanceByValueMultiplePerCount(ItemList& stageItemList);
}  // namespace ItemDropChanceSystem

}  // namespace Tessera
