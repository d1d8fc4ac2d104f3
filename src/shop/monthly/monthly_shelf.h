// The shop's tab with the monthly packages. Each slot shows what the package gives at once and every day, and
// has buttons to buy it and to claim the day's reward.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/popups/item_list_popup.h"

namespace Tessera {

class ShopInventoryMonthlySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryMonthlySlotUI";
  WIDGETS(ButtonEnum, Button_Purchase, Button_Claim)
  WIDGETS(TextEnum, Set_Monthly_Name, Set_Lang_Shop_Inventory_Monthly_Slot_UI_Immediately,
          Set_Lang_Shop_Inventory_Monthly_Slot_UI_Daily, Set_Total_Day, Set_Price, Set_Button_Claim)
  WIDGETS(ImageEnum, Set_Ground, Set_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Immediately, Slot_Content_Daily)

  void OnInit(std::string_view key);
  // Also sends the rewards of missed days by mail.
  void OnRefreshUI();

  std::string ShopKey;

 private:
  void ShowPack(SlotContentEnum list, const std::string& packKey);
};

class MonthlyContentSettingUISystem {
 public:
  void SetDefaultSlotListUI(SceneObject& shelf);
  void OnRefresh();

  SlotList<ShopInventoryMonthlySlotUIEntity> MonthlySlotList;
};

}  // namespace Tessera
