// The shop, with five tabs. Three sell packages, monthly packages and diamonds, almost all for money. The
// other two sell for advertisements and for mileage, the loyalty points for purchases.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "shop/monthly/monthly_shelf.h"
#include "shop/shop_slots.h"

namespace Tessera {

class ShopInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Tab_Button_Package, Tab_Button_Diamond, Tab_Button_Monthly, Tab_Button_Ad,
          Tab_Button_Mileage)
  WIDGETS(TextEnum, Set_Lang_Shop_Inventory_UI_Tab_Button_Package,
          Set_Lang_Shop_Inventory_UI_Tab_Button_Diamond, Set_Lang_Shop_Inventory_UI_Tab_Button_Monthly,
          Set_Lang_Shop_Inventory_UI_Tab_Button_Ad, Set_Lang_Shop_Inventory_UI_Tab_Button_Mileage,
          Set_Mileage_Amount, Set_Lang_Shop_Inventory_UI_Warning, Set_Lang_Shop_Inventory_UI_Warning_Monthly)
  WIDGETS(TabContentEnum, Tab_Content_Package, Tab_Content_Diamond, Tab_Content_Monthly, Tab_Content_Mileage,
          Tab_Content_Ad)
  WIDGETS(SlotContentEnum, Slot_Content_Package, Slot_Content_Item, Slot_Content_Monthly,
          Slot_Content_Mileage, Slot_Content_Ad)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Content_Package, Get_Active_Tab_Content_Diamond,
          Get_Active_Tab_Content_Monthly, Get_Active_Tab_Content_Ad, Get_Active_Tab_Content_Mileage)

  void OnInit();
  // Opens the tab with the packages. Shows only a notice while the device's clock is wrong.
  void OnOpenUI();
  void OnCloseUI();
  void OnTabChange(TabContentEnum tab);
  void OnTabRefreshUI();  // updates the open tab, and the mileage above it
  void OnNewDay() { OnTabRefreshUI(); }

  template <class Slot>
  using SlotDic = OrderedMap<std::string, Slot*>;
  SlotDic<ShopInventoryPackageSlotUIEntity> PackageSlotEntityDic;
  SlotDic<ShopInventoryItemSlotUIEntity> DiamondSlotEntityDic;
  MonthlyContentSettingUISystem MonthlyContentSettingSys;
  SlotDic<ShopInventoryMileageSlotUIEntity> MileageSlotEntityDic;
  SlotDic<ShopInventoryAdSlotUIEntity> AdSlotEntityDic;

 private:
  void OnRefreshUI(TabContentEnum tab);

  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
