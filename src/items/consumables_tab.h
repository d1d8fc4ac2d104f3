// The tab of the gear screen that lists consumables, such as stones, tickets and boxes.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

namespace Tessera {

class EquipmentInventoryConsumeItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventoryConsumeItemSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Grade, Set_Item_Amount, Set_Item_Name)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon)
  WIDGETS(GetObjectEnum, Get_New_Icon)

  void OnInit(std::string_view key);
  // Shows the amount, or hides the entry if the player has none of the item.
  void OnRefreshUI();

  std::string ItemKey;
};

class EquipmentInventoryInvenUISystem : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventoryBagTabUI";
  WIDGETS(SlotContentEnum, Slot_Content_Inventory)
  WIDGETS(GetObjectEnum, Get_Empty)

  void OnInit();
  void OnRefreshUI();
  // Keeps the amounts up to date while the tab is visible.
  void OnEnable() override;
  void OnDisable() override;

  OrderedMap<std::string, EquipmentInventoryConsumeItemSlotUIEntity*> ConsumeItemSlotEntityDic;

 private:
  Routine FollowAmounts();
  RoutineHandle following_;
};

}  // namespace Tessera
