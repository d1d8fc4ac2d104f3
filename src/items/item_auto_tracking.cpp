#include "items/item_auto_tracking.h"

#include <algorithm>

#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/number_system.h"
#include "engine/canvas/widgets.h"
#include "items/item_holdings.h"

namespace Tessera {

void ItemAutoTracking::OnEnable() {
  RestartRoutine(tracking_, Track(), this);
}

void ItemAutoTracking::OnDisable() {
  tracking_.Stop();
  if (Text* label = Object().Get<Text>()) label->Set("");
}

Routine ItemAutoTracking::Track() {
  co_await Until([] { return DataManager::GetInstance().IsPlaySceneLoadDone; });
  // Diamonds cost money: every one of them shows.
  const bool isExact = itemKey_ == "Item_Diamond";
  for (int64_t shown = -1;;) {
    const int64_t amount = std::max<int64_t>(ItemGetInventorySystem::GetItemAmount(itemKey_), 0);
    if (amount != shown && !GetDataRealTime::IsPowerSaveMode) {
      shown = amount;
      Object().Get<Text>()->Set(amount == 0 ? "0"
                                : isExact   ? NumberSystem::Grouped(double(amount))
                                            : NumberSystem::GetPowerTypeToString(double(amount), false));
    }
    co_await Seconds(.3);
  }
}

}  // namespace Tessera
