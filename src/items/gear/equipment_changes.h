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
// After a summon, pass the key of the summon pool. After a box or a gift, pass the received items.
void OnReceived(std::string_view gachaKey);
void OnReceived(const ItemList& items);
}  // namespace EquipmentChangeSystem

}  // namespace Tessera
