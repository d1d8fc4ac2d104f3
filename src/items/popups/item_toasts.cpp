#include "items/popups/item_toasts.h"

#include "core/data/resource_load_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "items/item_info.h"

namespace Tessera {

void ToastGetItemSlotUIEntity::OnInit(std::string_view itemKey, int64_t amount) {
  ImageUIic[ImageEnum::Set_Icon].Set(GetSprite::ItemIcon(itemKey));
  TextUIDic[TextEnum::Set_Item_Desc].Set(GetWord::ItemName(itemKey) + " +" +
                                         GetWord::ShortNumber(double(amount)));
}

void ToastGetItemUIManager::OnOpenUI(std::string_view itemKey, int64_t itemAmount) {
  OnOpenUI(std::vector{ItemInventoryData{.ItemKey = std::string(itemKey), .Amount = itemAmount}});
}

void ToastGetItemUIManager::OnOpenUI(const std::vector<ItemInventoryData>& itemList) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode || itemList.empty()) return;
  queue_.insert(queue_.end(), itemList.begin(), itemList.end());
  if (!showHandle_.IsRunning()) RestartRoutine(showHandle_, ShowQueue(), this);
}

Routine ToastGetItemUIManager::ShowQueue() {
  constexpr double kSecondsBetween = .2;
  SetActive(true);
  while (!queue_.empty()) {
    const std::string key = queue_.front().ItemKey;
    ImageUIic[ImageEnum::Set_Next_Icon].Set(GetSprite::ItemIcon(key));
    co_await Seconds(kSecondsBetween);
    // A window has room for one sign beside its words.
    const auto hasRoom = [this] {
      return shown_.empty() || shown_.Has(queue_.front().ItemKey) ||
             !UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack();
    };
    co_await Until(hasRoom);
    const auto forget = [this, key] {
      shown_.Remove(key);
      if (shown_.empty() && queue_.empty()) OnCloseUI();
    };
    auto& [line, sum] = shown_[key];
    if (line)
      slots_.Renew(*line, forget);
    else
      line = &slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], forget);
    sum = Plus(sum, queue_.front().Amount);
    line->OnInit(key, sum);
    queue_.pop_front();
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Pick_Up");
  }
}

}  // namespace Tessera
