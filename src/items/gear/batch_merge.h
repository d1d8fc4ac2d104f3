// Merges all spare copies of one kind of equipment at once, from the weakest piece up, so that what comes out
// is merged on. Locked pieces stay as they are.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"
#include "items/item_records.h"

namespace Tessera {

namespace BatchMergeUISystem {
// How often the copies of a piece suffice; 0 for what stays as it is.
int64_t GetMergeCount(std::string_view itemKey, const ItemInventoryData& piece);
Missing MissingForBatchMerge(ItemTypeEnum kind);
void OnBatchMergeButtonClick(ItemTypeEnum kind);  // asks first
void OnBatchMerge(ItemTypeEnum kind);
}  // namespace BatchMergeUISystem

}  // namespace Tessera
