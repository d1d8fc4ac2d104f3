#include "items/item_auto_tracking.h"

#include <algorithm>

#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/number_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "items/item_info.h"

namespace Tessera {

namespace {

constexpr double kRollStep = .033;

// The next number of a counter that rolls: each step a fifth of what is missing, the last hundredth at once.
int64_t Rolled(int64_t shown, int64_t amount, int64_t wholeWay) {
  const int64_t missing = amount - shown;
  return std::abs(missing) < std::max<int64_t>(5, wholeWay / 100) ? amount : shown + missing / 5;
}

}  // namespace

void ItemAutoTracking::Follow(std::string_view itemKey) {
  if (itemKey_ == itemKey) return;
  itemKey_ = itemKey;
  if (tracking_.IsRunning()) OnEnable();
}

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
  for (int64_t shown = -1, way = 0;;) {
    const int64_t amount = std::max<int64_t>(ItemGetInventorySystem::GetItemAmount(itemKey_), 0);
    const bool isRolling = amount != shown && !RunData<GetDataRealTime>().IsPowerSaveMode;
    if (isRolling) {
      way = std::max(way, std::abs(amount - shown));
      shown = isExact || shown < 0 ? amount : Rolled(shown, amount, way);
      if (shown == amount) way = 0;
      Object().Get<Text>()->Set(shown == 0 ? "0"
                                : isExact  ? NumberSystem::Grouped(double(shown))
                                           : NumberSystem::GetPowerTypeToString(double(shown), false));
    }
    co_await Seconds(isRolling ? kRollStep : .3);
  }
}

void ShowPurse(Text& amount, Image& icon, std::string_view itemKey) {
  icon.Set(GetSprite::ItemIcon(itemKey));
  if (ItemAutoTracking* tracking = amount.Object().Get<ItemAutoTracking>()) return tracking->Follow(itemKey);
  amount.Object().Add<ItemAutoTracking>(std::string(itemKey));
}

}  // namespace Tessera
