// Small tools for lists of rewards and prices. None of them gives anything to the player.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace ItemInventoryDataListMergeSystem {
// Merges entries of the same item, in the order of first appearance.
ItemList GetMergeToUniqueList(const ItemList& itemList);
}  // namespace ItemInventoryDataListMergeSystem

namespace ItemMultipleSystem {
void OnMultipleMergeList(ItemList& itemList, int count);
// Returns the list repeated `count` times.
ItemList GetMultipleAddList(const ItemList& itemList, int count);
}  // namespace ItemMultipleSystem

namespace ItemCalculateSystem {
// Multiplies the amounts by `monsterDieCount`, unless it is 0.
void RefItemListToMultiple(ItemList& rewardItemList, int monsterDieCount);
}  // namespace ItemCalculateSystem

namespace ItemGoldLimitSystem {
void OnCheckAndSetGoldLimit(ItemList& itemList);
}  // namespace ItemGoldLimitSystem

// Leaves each item in ItemSTO::ItemHistoryDic out of the first idle reward that would contain it.
namespace ItemHistorySystem {
void OnExceptRewardItemCheck(ItemList& itemList);
bool IsClearRecord(int historyKey);
void SetToClearRecord(int historyKey);
}  // namespace ItemHistorySystem

namespace TypeConverterSystem {
ItemList GetKeyValueToList(std::string_view itemKey, int64_t amount);
}  // namespace TypeConverterSystem

}  // namespace Tessera
