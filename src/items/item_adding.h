// Adds items to the player's inventory. The type of an item decides where it is stored.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

namespace ItemToInventorySystem {
void OnAddItemToInventory(std::string_view itemKey, int64_t itemAmount);
void OnAddItemListToInventory(const ItemList& itemList);
// Adds one item for each key in the list.
void OnAddItemListToInventory(const std::vector<std::string>& itemList);
// Rolls the drop chance of each item in the pack, adds the items that drop, and returns them.
ItemList OnGetItemListAndAddPackItemToInventory(std::string_view itemPackageKey);
}  // namespace ItemToInventorySystem

namespace ItemStatPointSystem {
// Call this after PlayerLevelSystem::SetLevelUp, which doesn't add the stat points itself.
void SetAddLevelUpStatPoint();
}  // namespace ItemStatPointSystem

// Converts "Item_Stage_Gold" to gold. The item is worth more gold the further the player has progressed.
namespace ItemStageGoldConvertSystem {
int64_t GetDefaultStageGoldAmount(int64_t itemAmount);
// Replaces the amounts of "Item_Stage_Gold" by amounts of gold, to show them to the player. The entries keep
// their key, so don't add the list to the inventory afterwards: the amounts would be converted again.
void OnSetStageGoldToGold(ItemList& rewardItemList);
}  // namespace ItemStageGoldConvertSystem

}  // namespace Tessera
