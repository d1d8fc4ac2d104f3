// Merges the copies of all pieces of one kind of equipment at once. Starts with the weakest piece, so that
// merged pieces can be merged further. Skips locked pieces.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"
#include "items/item_records.h"

namespace Tessera {

namespace BatchMergeUISystem {
// Returns how many merges the copies of a piece allow; 0 if the piece is skipped.
int64_t GetMergeCount(std::string_view itemKey, const ItemInventoryData& piece);
Missing MissingForBatchMerge(ItemTypeEnum kind);
void OnBatchMergeButtonClick(ItemTypeEnum kind);  // asks the player first
void OnBatchMerge(ItemTypeEnum kind);
}  // namespace BatchMergeUISystem

}  // namespace Tessera
