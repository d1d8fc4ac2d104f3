// Opens boxes, and rolls the treasure boxes that monsters drop.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "core/screens/alert.h"
#include "items/item_records.h"

namespace Tessera {

namespace ItemBoxConsumeSystem {
// Rolls the contents of `itemAmount` boxes: one entry for each. Empty if the item isn't a box.
ItemList GetDropItemList(std::string_view boxItemKey, int64_t itemAmount);
// Check this before spending the boxes.
bool IsOpenable(std::string_view boxItemKey);
// Returns each item that a box can contain, with its chance.
std::vector<PopupItem> ChancesOf(std::string_view boxItemKey);
}  // namespace ItemBoxConsumeSystem

namespace ItemBoxTreasureBoxDropSystem {
// Rolls the treasure boxes that `kills` monsters drop. Each drops one with the player's treasure chance.
ItemList GetTreasureBoxItemList(int kills);
}  // namespace ItemBoxTreasureBoxDropSystem

// Saves on the server after the player has opened many boxes of the highest tiers. OnCheckAndWait counts the
// boxes, OnCheckAndSave saves if there were enough.
namespace ItemTreasureBoxOpenForceSaveSystem {
void OnCheckAndWait(std::string_view itemKey, int64_t itemAmount);
void OnCheckAndSave();
}  // namespace ItemTreasureBoxOpenForceSaveSystem

}  // namespace Tessera
