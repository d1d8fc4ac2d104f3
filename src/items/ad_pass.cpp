#include "items/ad_pass.h"

#include "core/managers/get_data_real_time.h"
#include "items/item_holdings.h"

namespace Tessera {

bool ItemAdPassSystem::IsHaveAdPass() {
  return ItemGetInventorySystem::IsHaveItem("Item_Ad_Pass");
}

void ItemAdPassSystem::OnStartAdPassCheckAndSetRealtimeData() {
  GetDataRealTime::IsAddPass = IsHaveAdPass();
}

}  // namespace Tessera
