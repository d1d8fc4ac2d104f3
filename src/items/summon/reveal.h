// What a draw gave, thing by thing in its place. Few things stand there whole and with their names.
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

  // Takes its place, still unseen.
  void OnInit(const ItemInventoryData& item);
  void Reveal() { RestartRoutine(reveal_, Sparkle(), this); }
  void ShowAtOnce();

  std::string ItemKey;

 private:
  Routine Sparkle();
  RoutineHandle reveal_;
};

// The same as a whole, where few came.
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
    double between = 0;           // seconds from one thing to the next; otherwise a frame
    std::string_view sound = {};  // of each
  };

  void OnInit(Pace pace);
  // `atEnd` runs when all have come, unless the reveal was skipped or stopped.
  void OnShow(const std::vector<std::string>& itemKeys, Action atEnd = {});
  // Ends with everything in its place.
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
