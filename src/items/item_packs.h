// Packs of items: rolled, each row comes by its chance; unrolled, each line carries its chance along, to be
// applied later. An unknown pack gives an empty list.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/item_table.h"

namespace Tessera {

class ItemPackSystem {
 public:
  ItemList GetItemPackList(std::string_view packKey) const;
  ItemList GetItemPackOriginList(std::string_view packKey) const;  // unrolled
  ItemList GetItemPackListPer(std::string_view packKey, int per) const;

  // Screens show a pack as its first row.
  std::string GetFirstItemIcon(std::string_view packKey) const;
  std::string GetFirstItemName(std::string_view packKey) const;
  std::string GetFirstItemKey(std::string_view packKey) const;
  int64_t GetFirstItemAmount(std::string_view packKey) const;
  // Without a key for an unknown pack.
  ItemInventoryData GetFirstPackItem(std::string_view packKey) const;
};

class ItemDropChanceSystem {
 public:
  // Removes the lines whose chance fails.
  void OnApplyChance(ItemList& stageItemList) const;
  // A new list of those whose chance holds.
  ItemList GetApplyChance(const ItemList& itemList) const;
  // For many rewards at once: amounts become what is to be expected.
  void OnApplyChanceByValueMultiplePerCount(ItemList& stageItemList) const;
};

}  // namespace Tessera
