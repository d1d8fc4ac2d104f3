// Packs of items: rolled, each row comes by its chance; unrolled, each line carries its chance along, to be
// applied later. An unknown pack gives an empty list.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace ItemPackSystem {
ItemList GetItemPackList(std::string_view packKey);
ItemList GetItemPackOriginList(std::string_view packKey);  // unrolled
ItemList GetItemPackListPer(std::string_view packKey, int per);

// Screens show a pack as its first row.
std::string GetFirstItemIcon(std::string_view packKey);
std::string GetFirstItemKey(std::string_view packKey);
int64_t GetFirstItemAmount(std::string_view packKey);
// Without a key for an unknown pack.
ItemInventoryData GetFirstPackItem(std::string_view packKey);
}  // namespace ItemPackSystem

namespace ItemDropChanceSystem {
// Removes the lines whose chance fails.
void OnApplyChance(ItemList& stageItemList);
// A new list of those whose chance holds.
ItemList GetApplyChance(const ItemList& itemList);
// For many rewards at once: amounts become what is to be expected.
void OnApplyChanceByValueMultiplePerCount(ItemList& stageItemList);
}  // namespace ItemDropChanceSystem

}  // namespace Tessera
