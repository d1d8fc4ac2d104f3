// What a draw gave, thing by thing, out of the vessel into the places below it. A rare one colours the light
// before it is seen; a great one takes the stage and then drops into its place. Screens that draw put it
// behind their buttons:
//
//   reveal_ = &SlotUISystem::GetSlotToContent<RevealUIEntity>(SlotContentUIDic[...]);
//   reveal_->OnShow(icon, itemKeys, [this] { ShowButtons(); });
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

class RevealUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RevealUI";
  WIDGETS(TextEnum, Set_Great_Name)
  WIDGETS(ImageEnum, Set_Pool_Icon, Set_Great_Ground, Set_Great_Icon, Set_Great_Star_Grade)
  WIDGETS(SlotContentEnum, Slot_Content_Item)
  WIDGETS(GetObjectEnum, Get_Omen, Get_Great)

  void OnInit(Speaker speaker);  // who tells what a chain of draws brought
  // Who draws on and on doesn't wait for the vessel to tremble. `atEnd` runs when all lie in their places,
  // unless the reveal was skipped or stopped.
  void OnShow(std::string_view vesselIcon, const std::vector<std::string>& itemKeys, Action atEnd,
              bool isFollowUp = false);
  // Ends with everything in its place.
  void OnSkip();
  // No draw follows this one: whoever drew on and on reads what he got in all.
  void TellHaul();
  // The screen closes. Who leaves while things are coming reads what he got, too.
  void OnStop();

  const SlotList<GachaSlotUIEntity>& Slots() const { return slots_; }

 private:
  Routine Show(bool isFollowUp, Action atEnd);
  void Halt();

  SlotList<GachaSlotUIEntity> slots_;
  RoutineHandle show_;
  bool isComing_ = false;  // not all lie in their places
  Speaker speaker_{};
  ItemList haul_;  // of all draws that followed each other
  int draws_ = 0;
};

}  // namespace Tessera
