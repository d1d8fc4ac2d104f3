// The strip on the battle screen that lists what the hero picks up, summed once a second.
#pragma once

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

  void OnInit() {}
  // Every pick-up is told here; with the log switched off in the settings it is forgotten.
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
  OrderedMap<std::string, int64_t> sums_;  // since the last second
  std::deque<Line> lines_;
  RoutineHandle sumHandle_, lineHandle_;
  OrderedMap<std::string, FlowItemSlotUIEntity*> shown_;  // a line for each kind
  FadingSlots<FlowItemSlotUIEntity> slots_{/*secondsShown=*/2, /*fade=*/3};
};

}  // namespace Tessera
