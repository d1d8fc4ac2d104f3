// Updates the player's stats and the gear screen after his gear has changed. Each function updates all
// pieces of the kind that its key names, such as all weapons.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace EquipmentChangeSystem {
void OnEquipped(std::string_view itemKey);
void OnRaised(std::string_view itemKey);  // after a level-up or an enchantment
void OnMerged(std::string_view itemKey);
// After a summon, pass the key of the summon pool. If the player got items in another way, pass the items.
void OnReceived(std::string_view gachaKey);
void OnReceived(const ItemList& items);
}  // namespace EquipmentChangeSystem

}  // namespace Tessera
