// Items that the monsters of the main stage drop during an event.
#pragma once

#include <vector>

#include "engine/date_time.h"
#include "items/item_records.h"

namespace Tessera {

namespace StageEventItemDropSystem {
// Lists what can drop now. At every switch to the main stage.
void OnSetStageDropEventItemList();
// Rolls for one monster.
void OnAddMainStageDropEventItem(std::vector<ItemInventoryData>& entityDropItemList);
// What one monster could drop all through an absence that began then.
std::vector<ItemInventoryData> GetEventItemByIdleStartDateTime(DateTime targetDateTime);
}  // namespace StageEventItemDropSystem

}  // namespace Tessera
