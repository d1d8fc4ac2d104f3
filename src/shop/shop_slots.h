// The slots of the shop, a class for each layout. Each shows the purchase limit, if there is one, and has one
// button to buy.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ShopPackageInfo;

class ShopSlotUIEntity : public UIBase {
 public:
  // `onBought` runs after a purchase, so that the screen can refresh its slots.
  void OnInit(std::string_view shopKey, Action onBought);
  // Updates the limit and the price. Goods that can be bought only once disappear after their purchase,
  // unless they cost mileage.
  void OnRefreshUI();

  std::string ShopKey;

 protected:
  // Makes `button` explain an item. For a random box, this includes its chances.
  void ExplainOnTap(std::string_view button, const std::string& itemKey);

 private:
  virtual void ShowGoods(const ShopPackageInfo& row) = 0;
  void HideIfSoldOut(const ShopPackageInfo& row);
};

// A package of up to five items.
class ShopInventoryPackageSlotUIEntity : public ShopSlotUIEntity {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryPackageSlotUI";
  WIDGETS(ButtonEnum, Button_Purchase, Button_Info_0, Button_Info_1, Button_Info_2, Button_Info_3,
          Button_Info_4)
  WIDGETS(TextEnum, Set_Package_Name, Set_Item_Desc_0, Set_Item_Desc_1, Set_Item_Desc_2, Set_Item_Desc_3,
          Set_Item_Desc_4, Set_Mileage_Amount, Set_Price, Set_Limit)
  WIDGETS(ImageEnum, Set_Product_Icon, Set_Item_Icon_0, Set_Item_Icon_1, Set_Item_Icon_2, Set_Item_Icon_3,
          Set_Item_Icon_4, Set_Item_Frame_0, Set_Item_Frame_1, Set_Item_Frame_2, Set_Item_Frame_3,
          Set_Item_Frame_4)
  WIDGETS(GetObjectEnum, Get_Ware, Get_Item_Panel_0, Get_Item_Panel_1, Get_Item_Panel_2, Get_Item_Panel_3,
          Get_Item_Panel_4, Get_Mileage_Panel)

 private:
  void ShowGoods(const ShopPackageInfo& row) override;
};

// An amount of diamonds.
class ShopInventoryItemSlotUIEntity : public ShopSlotUIEntity {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryItemSlotUI";
  WIDGETS(ButtonEnum, Button_Purchase)
  WIDGETS(TextEnum, Set_Item_Desc, Set_Item_Amount, Set_Limit, Set_Price, Set_Mileage_Amount)
  WIDGETS(ImageEnum, Set_Background, Set_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Mileage_Panel)

 private:
  void ShowGoods(const ShopPackageInfo& row) override;
};

// An item that is paid for with mileage, the shop's loyalty points.
class ShopInventoryMileageSlotUIEntity : public ShopSlotUIEntity {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryMileageSlotUI";
  WIDGETS(ButtonEnum, Button_Purchase, Button_Info)
  WIDGETS(TextEnum, Set_Package_Name, Set_Need_Item_Amount, Set_Limit, Set_Get_Item_Desc)
  WIDGETS(ImageEnum, Set_Background, Set_Need_Item_Icon, Set_Get_Item_Icon)

 private:
  void ShowGoods(const ShopPackageInfo& row) override;
};

// An item that the player gets for watching an advertisement.
class ShopInventoryAdSlotUIEntity : public ShopSlotUIEntity {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryAdSlotUI";
  WIDGETS(ButtonEnum, Button_Purchase, Button_Info)
  WIDGETS(TextEnum, Set_Package_Name, Set_Limit, Set_Get_Item_Desc, Set_Lang_Shop_Inventory_Ad_Slot_Ad)
  WIDGETS(ImageEnum, Set_Background, Set_Get_Item_Icon)

 private:
  void ShowGoods(const ShopPackageInfo& row) override;
};

}  // namespace Tessera
