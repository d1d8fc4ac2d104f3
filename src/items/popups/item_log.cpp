#include "items/popups/item_log.h"

#include <algorithm>

#include "core/data/resource_load_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/text/get_word.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "items/item_info.h"

namespace Tessera {

void FlowItemSlotUIEntity::OnInitUI(std::string_view itemKey, int64_t amount) {
  ImageUIic[ImageEnum::Set_Item_Icon].Set(GetSprite::ItemIcon(itemKey));
  TextUIDic[TextEnum::Set_Item_Amount].Set(amount > 0 ? "+" + GetWord::ShortNumber(double(amount)) : "");
}

void GetItemListUIManager::OnShowFalling(std::string_view itemKey) {
  if (std::ranges::find(falling_, itemKey) != falling_.end()) return;
  falling_[nextFalling_] = itemKey;
  ImageUIic[ImageEnum(nextFalling_)].Set(GetSprite::ItemIcon(itemKey));
  nextFalling_ = (nextFalling_ + 1) % falling_.size();
}

void GetItemListUIManager::OnShowAdd(std::string_view itemKey, int64_t amount) {
  if (RunData<GetDataRealTime>().IsShowGetItemLog) sums_[itemKey] = Plus(sums_[itemKey], amount);
}

void GetItemListUIManager::OnOpenUI() {
  if (!RunData<GetDataRealTime>().IsShowGetItemLog) return;
  SetActive(true);
  RestartRoutine(sumHandle_, SumEverySecond(), this);
}

void GetItemListUIManager::OnCloseUI() {
  sumHandle_.Stop();
  SetActive(false);
}

Routine GetItemListUIManager::SumEverySecond() {
  while (true) {
    co_await Seconds(1);
    if (!RunData<GetDataRealTime>().IsPowerSaveMode)
      for (const auto& [itemKey, sum] : sums_) lines_.push_back({itemKey, sum});
    sums_.clear();
    if (!lines_.empty() && !lineHandle_.IsRunning()) RestartRoutine(lineHandle_, ShowLines(), this);
  }
}

Routine GetItemListUIManager::ShowLines() {
  constexpr double kSecondsBetween = .1;
  for (; !lines_.empty(); lines_.pop_front()) {
    const auto& [itemKey, amount] = lines_.front();
    slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item_List]).OnInitUI(itemKey, amount);
    co_await Seconds(kSecondsBetween);
  }
}

}  // namespace Tessera
