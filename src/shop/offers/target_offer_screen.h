// Shows a limited-time offer: its items, and the button that buys it.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ItemInventoryData;

class ShopTargetItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ShopTargetItemSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Item_Name, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon)

  void Show(const ItemInventoryData& item);

  std::string ItemKey;
};

class ShopTargetUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ShopTargetUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Button_Purchase)
  WIDGETS(TextEnum, Set_Lang_Shop_Target_UI_Notice, Set_Banner_Title, Set_Purchase_Name,
          Set_Lang_Shop_Warning_Info)
  WIDGETS(ImageEnum, Set_Banner)
  WIDGETS(SlotContentEnum, Slot_Content_Reward)

  void OnInit();
  // Does nothing if `key` is empty, or if the offer was bought or has run out.
  void OnOpenUI(const std::string& key);
  void OnCloseUI();
  void OnPurchaseButtonClick();

  std::string SelectedShopTargetKey;
  SlotList<ShopTargetItemSlotUIEntity> ItemSlotList;
};

}  // namespace Tessera
