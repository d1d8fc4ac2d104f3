// What the player holds, and paying with it: ask first, then spend.
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/ordered_map.h"
#include "items/item_records.h"

namespace Tessera {

// The inventory that keeps items of a kind under their keys; nullptr for kinds kept elsewhere or when no
// player is loaded.
OrderedMap<std::string, ItemInventoryData>* InventoryOf(ItemTypeEnum itemType);

namespace ItemGetInventorySystem {
// 0 for whatever isn't there.
int64_t GetItemAmount(std::string_view itemKey);
bool IsHaveItem(std::string_view itemKey);
bool IsEnoughItem(std::string_view itemKey, int64_t needAmount);
bool IsNotEnoughItem(std::string_view itemKey, int64_t needAmount);
// Lines of the same item count together.
bool IsEnoughItemList(const ItemList& needItemList);
// The living entry, or nullptr. Skills, weapon skins and partners have their own ways to theirs.
ItemInventoryData* GetItemInventoryData(std::string_view itemKey);
}  // namespace ItemGetInventorySystem

namespace ItemUseInventorySystem {
// Refuses with a notice when there isn't enough.
void OnUseItemFromInventory(std::string_view itemKey, int64_t useAmount);
// Each line by itself: without IsEnoughItemList before it, a part may be spent.
void OnUseItemListFromInventory(const ItemList& needItemList);
void OnAllUseItemFromInventory(std::string_view itemKey);
}  // namespace ItemUseInventorySystem

}  // namespace Tessera
