#include "items/item_auto_tracking.h"

#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "items/item_info.h"

namespace Tessera {

void ItemAutoTracking::Follow(std::string_view itemKey) {
  if (itemKey_ == itemKey) return;
  itemKey_ = itemKey;
  Show();
}

void ItemAutoTracking::OnEnable() {
  if (isPurse_) Show();
  RestartRoutine(tracking_, Track(), this);
}

void ItemAutoTracking::OnDisable() {
  tracking_.Stop();
  if (Text* label = Object().Get<Text>()) label->Set("");
}

Routine ItemAutoTracking::Track() {
  co_await Until([] { return DataManager::GetInstance().IsPlaySceneLoadDone; });
  for (;;) {
    co_await Seconds(between_);
    if (!RunData<GetDataRealTime>().IsPowerSaveMode) Show();
  }
}

void ItemAutoTracking::Show() {
  const double amount = double(ItemGetInventorySystem::GetItemAmount(itemKey_));
  const bool isExact = itemKey_ == "Item_Diamond" && !isPurse_ && amount > 0;
  Object().Get<Text>()->Set(isExact ? NumberSystem::Grouped(amount) : GetWord::ShortNumber(amount));
}

void ShowPurse(Text& amount, Image& icon, std::string_view itemKey, double between) {
  icon.Set(GetSprite::ItemIcon(itemKey));
  if (ItemAutoTracking* tracking = amount.Object().Get<ItemAutoTracking>()) return tracking->Follow(itemKey);
  amount.Object().Add<ItemAutoTracking>(std::string(itemKey), true, between);
}

}  // namespace Tessera
