// Merges all spare copies of one kind of equipment at once, from the weakest piece up, so that what comes out
// is merged on. Locked pieces stay as they are.
#pragma once

#include "items/item_records.h"

namespace Tessera {

namespace BatchMergeUISystem {
void OnBatchMergeButtonClick(ItemTypeEnum kind);  // asks first
void OnBatchMerge(ItemTypeEnum kind);
}  // namespace BatchMergeUISystem

}  // namespace Tessera
