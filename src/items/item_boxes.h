// Boxes: what comes out of them, and the treasure boxes that monsters drop.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "core/screens/alert.h"
#include "items/item_records.h"

namespace Tessera {

namespace ItemBoxConsumeSystem {
// One draw for each box; a box that holds nothing gives nothing.
ItemList GetDropItemList(std::string_view boxItemKey, int64_t itemAmount);
// Ask before the boxes are spent.
bool IsOpenable(std::string_view boxItemKey);
// Of each thing that may be in a box.
std::vector<ShownThing> ChancesOf(std::string_view boxItemKey);
}  // namespace ItemBoxConsumeSystem

namespace ItemBoxTreasureBoxDropSystem {
// What so many kills leave, by the player's chance of treasure.
ItemList GetTreasureBoxItemList(int kills);
}  // namespace ItemBoxTreasureBoxDropSystem

// After many boxes of the highest tiers the progress is kept on the server at once.
namespace ItemTreasureBoxOpenForceSaveSystem {
void OnCheckAndWait(std::string_view itemKey, int64_t itemAmount);
void OnCheckAndSave();
}  // namespace ItemTreasureBoxOpenForceSaveSystem

}  // namespace Tessera
