// Reveals the result of a draw, item by item. A result of up to ten entries is shown as large cards with
// names.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/action.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/item_records.h"

namespace Tessera {

class GachaSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaSlotUI";
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Class_Back, Set_Item_Icon, Set_Star_Grade)
  WIDGETS(GetObjectEnum, Get_Particle_Panel, Get_Item_Panel)

  // Fills the slot, but keeps the item hidden until Reveal().
  void OnInit(const ItemInventoryData& item);
  void Reveal() { RestartRoutine(reveal_, Sparkle(), this); }
  void ShowAtOnce();

  std::string ItemKey;

 private:
  Routine Sparkle();
  RoutineHandle reveal_;
};

// A large card with the item's name and grade, for results with few entries.
class GachaCardUIEntity : public GachaSlotUIEntity {
 public:
  static constexpr std::string_view kLayout = "GachaCardUI";
  WIDGETS(TextEnum, Set_Item_Amount, Set_Name, Set_Grade)
  WIDGETS(ImageEnum, Set_Class_Back, Set_Item_Icon, Set_Star_Grade, Set_Grade_Plaque)
  WIDGETS(GetObjectEnum, Get_Particle_Panel, Get_Item_Panel, Get_Figure)

  void OnInit(const ItemInventoryData& item);
};

class RevealUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RevealUI";
  WIDGETS(SlotContentEnum, Slot_Content_Item, Slot_Content_Card)

  struct Pace {
    double between = 0;           // seconds from one item to the next; if 0, one frame
    std::string_view sound = {};  // played for each item
  };

  void OnInit(Pace pace);
  // `atEnd` runs once the last item has begun to appear, unless the reveal was skipped or stopped.
  void OnShow(const std::vector<std::string>& itemKeys, Action atEnd = {});
  // Shows the whole result at once.
  void OnSkip();
  void OnStop() { show_.Stop(); }

  const std::vector<GachaSlotUIEntity*>& Things() const { return things_; }

 private:
  Routine Show(Action atEnd);

  Pace pace_;
  SlotList<GachaSlotUIEntity> slots_;
  SlotList<GachaCardUIEntity> cards_;
  std::vector<GachaSlotUIEntity*> things_;
  RoutineHandle show_;
};

}  // namespace Tessera
