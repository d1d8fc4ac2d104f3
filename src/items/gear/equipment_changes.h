// Updates the player's stats and the gear screen after his gear has changed. Each function updates the whole
// kind of equipment that its key names.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace EquipmentChangeSystem {
void OnEquipped(std::string_view itemKey);
void OnRaised(std::string_view itemKey);  // after a level-up or an enchantment
void OnMerged(std::string_view itemKey);
// Call after a summon with the key of its pool, and after a box or a gift with its items.
void OnReceived(std::string_view gachaKey);
void OnReceived(const ItemList& items);
}  // namespace EquipmentChangeSystem

}  // namespace Tessera
