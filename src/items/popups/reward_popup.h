// Reveals a batch of rewards one after the other. Normally stays open until the player closes it.
#pragma once

#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/item_records.h"

namespace Tessera {

class ToastGetItemPopupSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ToastGetItemPopupSlotUI";
  WIDGETS(ImageEnum, Set_Item_Class_Background, Set_Item_Icon, Set_Star_Grade)
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(GetObjectEnum, Get_Particle_Panel, Get_Item_Panel, Get_Amount_Panel)

  // Fills the slot, but keeps the item hidden until Reveal().
  void Wait(const ItemInventoryData& item);
  // Plays a sparkle, then shows the item.
  void Reveal() { RestartRoutine(reveal_, RevealSlowly(), this); }

 private:
  Routine RevealSlowly();
  RoutineHandle reveal_;
};

class ToastGetItemPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ToastGetItemPopupUI";
  WIDGETS(ButtonEnum, Main_Close)
  WIDGETS(TextEnum, Set_Explain_Description, Set_Lang_Toast_Get_Item_Popup_UI_Notice_Close)
  WIDGETS(SlotContentEnum, Slot_Content_Item)
  WIDGETS(GetObjectEnum, Get_Title)

  void OnInit();
  // Leaves out items with an amount of 0. An empty message is replaced by the usual one.
  void OnOpenUI(const std::vector<ItemInventoryData>& itemList, std::string_view message = "");
  void OnOpenUI(const ItemInventoryData& itemData) { OnOpenUI(std::vector{itemData}); }
  void OnOpenUI(std::string_view itemKey, int64_t itemAmount);
  // Closes the popup after `seconds`. Nothing cancels a delayed close, not even a new batch.
  void OnCloseUI(double seconds = 0);

  const SlotList<ToastGetItemPopupSlotUIEntity>& Slots() const { return slots_; }

 private:
  void OnCloseButtonClick();
  Routine Show();
  Routine CloseLater(double seconds);
  void CloseNow();

  SlotList<ToastGetItemPopupSlotUIEntity> slots_;
  RoutineHandle showHandle_;
};

}  // namespace Tessera
