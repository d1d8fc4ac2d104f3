// The one way into the player's inventory. What an item is decides where it goes.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

namespace ItemToInventorySystem {
// Adding 0 of an item that isn't there yet makes its entry.
void OnAddItemToInventory(std::string_view itemKey, int64_t itemAmount);
void OnAddItemListToInventory(const ItemList& itemList);
// One of each.
void OnAddItemListToInventory(const std::vector<std::string>& itemList);
// Rolls the pack and returns what was added.
ItemList OnGetItemListAndAddPackItemToInventory(std::string_view itemPackageKey);
}  // namespace ItemToInventorySystem

namespace ItemStatPointSystem {
// For one level gained.
void SetAddLevelUpStatPoint();
}  // namespace ItemStatPointSystem

// "Item_Stage_Gold" is worth more gold the further the player got.
namespace ItemStageGoldConvertSystem {
int64_t GetDefaultStageGoldAmount(int64_t itemAmount);
// The lines keep their key, so that the reward shows the gold beside its own picture.
void OnSetStageGoldToGold(ItemList& rewardItemList);
}  // namespace ItemStageGoldConvertSystem

}  // namespace Tessera
