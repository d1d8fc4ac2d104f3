// The strip on the battle screen that lists what the hero picks up, summed once a second.
#pragma once

#include <array>
#include <cstdint>
#include <deque>
#include <string>
#include <string_view>

#include "core/screens/fading_slots.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

namespace Tessera {

class FlowItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GetItemSlot";
  WIDGETS(ImageEnum, Set_Item_Icon)
  WIDGETS(TextEnum, Set_Item_Amount)

  void OnInitUI(std::string_view itemKey, int64_t amount);
};

class GetItemListUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GetItemListUI";
  WIDGETS(SlotContentEnum, Slot_Content_Item_List)
  WIDGETS(ImageEnum, Set_Falling_1, Set_Falling_2, Set_Falling_3, Set_Falling_4, Set_Falling_5, Set_Falling_6,
          Set_Falling_7, Set_Falling_8)

  void OnInit() {}
  // Loads the item's icon while the item is still falling. Otherwise the item's first line in the strip would
  // appear without an icon.
  void OnShowFalling(std::string_view itemKey);
  // Call for every pick-up. Does nothing if the log is switched off in the settings.
  void OnShowAdd(std::string_view itemKey, int64_t amount);
  void OnOpenUI();
  void OnCloseUI();

 private:
  Routine SumEverySecond();
  Routine ShowLines();

  struct Line {
    std::string itemKey;
    int64_t amount;
  };
  std::array<std::string, 8> falling_;  // keys of the last items that fell, as a ring buffer
  size_t nextFalling_ = 0;
  OrderedMap<std::string, int64_t> sums_;  // amounts picked up in this second, by item key
  std::deque<Line> lines_;
  RoutineHandle sumHandle_, lineHandle_;
  FadingSlots<FlowItemSlotUIEntity> slots_{/*secondsShown=*/2, /*fade=*/3};
};

}  // namespace Tessera
