// What a draw gave, thing by thing, out of the vessel into the places below it. A rare one colours the light
// before it is seen; a great one takes the stage and then drops into its place. Few things stand there whole
// and with their names; of many, the best does so in the end. Screens show it through their DrawEnd.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"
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

// The same on a stage of its own.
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
  WIDGETS(TextEnum, Set_Great_Name)
  WIDGETS(ImageEnum, Set_Pool_Icon, Set_Great_Ground, Set_Great_Icon, Set_Great_Star_Grade)
  WIDGETS(SlotContentEnum, Slot_Content_Item, Slot_Content_Card, Slot_Content_Best)
  WIDGETS(GetObjectEnum, Get_Omen, Get_Great, Get_Over)

  void OnInit(Speaker speaker);  // who tells what a chain of draws brought
  // Who draws on and on doesn't wait for the vessel to tremble. `atEnd` runs when all lie in their places,
  // unless the reveal was skipped or stopped.
  void OnShow(std::string_view vesselIcon, const std::vector<std::string>& itemKeys, Action atEnd,
              bool isFollowUp = false);
  // Ends with everything in its place.
  void OnSkip();
  // No draw follows this one: the vessel makes room, and whoever drew on and on reads what he got in all.
  void OnOver();
  // The screen closes. Who leaves while things are coming reads what he got, too.
  void OnStop();

  const std::vector<GachaSlotUIEntity*>& Things() const { return things_; }

 private:
  void Fill(const ItemList& items);
  Routine Show(bool isFollowUp, Action atEnd);
  void Halt();
  void ShowBest();
  void TellHaul();

  SlotList<GachaSlotUIEntity> slots_;
  SlotList<GachaCardUIEntity> cards_, best_;
  std::vector<GachaSlotUIEntity*> things_;
  RoutineHandle show_;
  bool isComing_ = false;  // not all lie in their places
  Speaker speaker_{};
  ItemList haul_;  // of all draws that followed each other
  int draws_ = 0;
};

}  // namespace Tessera
