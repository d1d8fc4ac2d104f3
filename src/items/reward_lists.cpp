#include "items/reward_lists.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/setting_sto.h"
#include "engine/numbers.h"
#include "items/item_table.h"

namespace Tessera {

ItemList ItemInventoryDataListMergeSystem::GetMergeToUniqueList(const ItemList& itemList) {
  ItemList merged;
  for (const ItemInventoryData& item : itemList) {
    const auto same = std::ranges::find(merged, item.ItemKey, &ItemInventoryData::ItemKey);
    if (same == merged.end())
      merged.push_back({.ItemKey = item.ItemKey, .Amount = item.Amount});
    else
      same->Amount = Plus(same->Amount, item.Amount);
  }
  return merged;
}

void ItemMultipleSystem::OnMultipleMergeList(ItemList& itemList, int count) {
  for (ItemInventoryData& item : itemList) item.Amount = Times(item.Amount, count);
}

ItemList ItemMultipleSystem::GetMultipleAddList(const ItemList& itemList, int count) {
  ItemList repeated;
  for (int i = 0; i < count; ++i)
    for (const ItemInventoryData& item : itemList)
      repeated.push_back({.ItemKey = item.ItemKey, .Amount = item.Amount});
  return repeated;
}

void ItemCalculateSystem::RefItemListToMultiple(ItemList& rewardItemList, int monsterDieCount) {
  if (monsterDieCount == 0) return;
  for (ItemInventoryData& item : rewardItemList) item.Amount = Times(item.Amount, monsterDieCount);
}

void ItemGoldLimitSystem::OnCheckAndSetGoldLimit(ItemList& itemList) {
  for (ItemInventoryData& item : itemList)
    if (item.ItemKey == "Item_Gold") item.Amount = std::min(item.Amount, SettingSTO::ItemAmountAddLimit);
}

// Records each removed item, so that it stays in later idle rewards.
void ItemHistorySystem::OnExceptRewardItemCheck(ItemList& itemList) {
  for (const auto& [historyKey, row] : ItemSTO::GetInstance().ItemHistoryDic) {
    if (row.Item_History_Type != ItemHistoryEnum::FirstIdleRewardExcept || IsClearRecord(historyKey))
      continue;
    size_t removed =
        std::erase_if(itemList, [&](const ItemInventoryData& item) { return item.ItemKey == row.Item_Key; });
    for (; removed > 0; --removed) SetToClearRecord(historyKey);
  }
}

bool ItemHistorySystem::IsClearRecord(int historyKey) {
  const auto& done = GetData::PlayerTitleData()->ItemHistoryCheckList;
  return std::ranges::find(done, historyKey) != done.end();
}

void ItemHistorySystem::SetToClearRecord(int historyKey) {
  GetData::PlayerTitleData()->ItemHistoryCheckList.push_back(historyKey);
}

ItemList TypeConverterSystem::GetKeyValueToList(std::string_view itemKey, int64_t amount) {
  return {{.ItemKey = std::string(itemKey), .Amount = amount}};
}

}  // namespace Tessera
