// Small notices over the fight, one for each item in a list of rewards. They fade by themselves.
#pragma once

#include <cstdint>
#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "core/screens/fading_slots.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/item_records.h"

namespace Tessera {

class ToastGetItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ToastGetItemSlotUI";
  WIDGETS(ImageEnum, Set_Icon)
  WIDGETS(TextEnum, Set_Item_Desc)

  void OnInit(std::string_view itemKey, int64_t amount);
};

class ToastGetItemUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ToastGetItemUI";
  WIDGETS(ImageEnum, Set_Next_Icon)  // preloads the next notice's icon
  WIDGETS(SlotContentEnum, Slot_Content_List)

  void OnInit() {}
  // Does nothing in power-save mode.
  void OnOpenUI(const std::vector<ItemInventoryData>& itemList);
  void OnOpenUI(std::string_view itemKey, int64_t itemAmount);
  void OnCloseUI() { SetActive(false); }

 private:
  Routine ShowQueue();

  std::deque<ItemInventoryData> queue_;
  RoutineHandle showHandle_;
  int showCount_ = 0;  // notices on screen
  FadingSlots<ToastGetItemSlotUIEntity> slots_{/*secondsShown=*/1.5, /*fade=*/.5};
};

}  // namespace Tessera
