// Looks up and spends the player's items. Check that there are enough before you spend them.
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/ordered_map.h"
#include "items/item_records.h"

namespace Tessera {

// Returns the inventory that holds items of this type, by item key. It may hold other types, too. Returns
// nullptr if there is none.
OrderedMap<std::string, ItemInventoryData>* InventoryOf(ItemTypeEnum itemType);

namespace ItemGetInventorySystem {
// Returns 0 if the player has no such item, and always for fairies and partners' weapons.
int64_t GetItemAmount(std::string_view itemKey);
bool IsHaveItem(std::string_view itemKey);
bool IsEnoughItem(std::string_view itemKey, int64_t needAmount);
bool IsNotEnoughItem(std::string_view itemKey, int64_t needAmount);
// If the list contains an item several times, the amounts are added up.
bool IsEnoughItemList(const ItemList& needItemList);
// Returns the saved entry itself, not a copy. Returns nullptr if there is none, and always for skills, weapon
// skins, fairies, partners and partners' weapons.
ItemInventoryData* GetItemInventoryData(std::string_view itemKey);
}  // namespace ItemGetInventorySystem

namespace ItemUseInventorySystem {
// Spends nothing if there isn't enough.
void OnUseItemFromInventory(std::string_view itemKey, int64_t useAmount);
// Spends each entry by itself. Check IsEnoughItemList first, or only a part may be spent.
void OnUseItemListFromInventory(const ItemList& needItemList);
void OnAllUseItemFromInventory(std::string_view itemKey);
}  // namespace ItemUseInventorySystem

}  // namespace Tessera
