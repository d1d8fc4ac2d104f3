// Items that the monsters of the main stage drop during an event.
#pragma once

#include <vector>

#include "engine/date_time.h"
#include "items/item_records.h"

namespace Tessera {

namespace StageEventItemDropSystem {
// Updates the list of items that can drop now. Call this at every switch to the main stage.
void OnSetStageDropEventItemList();
// Rolls the event items that one monster drops.
void OnAddMainStageDropEventItem(std::vector<ItemInventoryData>& entityDropItemList);
// Returns the items that one monster could drop throughout an absence that began at `targetDateTime`.
std::vector<ItemInventoryData> GetEventItemByIdleStartDateTime(DateTime targetDateTime);
}  // namespace StageEventItemDropSystem

}  // namespace Tessera
