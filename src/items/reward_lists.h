// Small tools for lists of rewards and prices. None of them gives anything to the player.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

class ItemInventoryDataListMergeSystem {
 public:
  // One line for each item, in the order of first appearance.
  ItemList GetMergeToUniqueList(const ItemList& itemList) const;
};

class ItemMultipleSystem {
 public:
  void OnMultipleMergeList(ItemList& itemList, int count) const;
  // The list repeated `count` times.
  ItemList GetMultipleAddList(const ItemList& itemList, int count) const;
};

class ItemCalculateSystem {
 public:
  // A count of 0 changes nothing.
  void RefItemListToMultiple(ItemList& rewardItemList, int monsterDieCount) const;
};

class ItemGoldLimitSystem {
 public:
  void OnCheckAndSetGoldLimit(ItemList& itemList) const;
};

// Items that the very first reward for time away leaves out.
class ItemHistorySystem {
 public:
  void OnExceptRewardItemCheck(ItemList& itemList);
  bool IsClearRecord(int historyKey) const;
  void SetToClearRecord(int historyKey);
};

class TypeConverterSystem {
 public:
  ItemList GetKeyValueToList(std::string_view itemKey, int64_t amount) const;
};

}  // namespace Tessera
