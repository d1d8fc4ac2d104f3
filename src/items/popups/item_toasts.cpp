#include "items/popups/item_toasts.h"

#include "core/data/resource_load_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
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
  for (; !queue_.empty(); co_await Seconds(kSecondsBetween)) {
    const ItemInventoryData item = queue_.front();
    queue_.pop_front();
    slots_
        .Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List],
              [this] {
                if (--showCount_ == 0) OnCloseUI();
              })
        .OnInit(item.ItemKey, item.Amount);
    ++showCount_;
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Pick_Up");
    ImageUIic[ImageEnum::Set_Next_Icon].Set(queue_.empty() ? ""
                                                           : GetSprite::ItemIcon(queue_.front().ItemKey));
  }
}

}  // namespace Tessera
