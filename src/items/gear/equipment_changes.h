// What follows when the player's gear has changed: his strength and the open lists come up to date. Call
// one of these after each change; the key names the kind of piece.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace EquipmentChangeSystem {
void OnEquipped(std::string_view itemKey);
void OnRaised(std::string_view itemKey);  // a level or an enchantment more
void OnMerged(std::string_view itemKey);
// New pieces from a draw, by its key, or among what a box or a gift held.
void OnReceived(std::string_view gachaKey);
void OnReceived(const ItemList& items);
}  // namespace EquipmentChangeSystem

}  // namespace Tessera
