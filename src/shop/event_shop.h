// The event shop. Its goods are shown like the shop's packages.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "shop/shop_slots.h"

namespace Tessera {

class EventShopUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EventShopUI";
  WIDGETS(ButtonEnum, Button_Close, BlackWall)
  WIDGETS(TextEnum, Set_Lang_Event_Shop_UI_Tab_Button_Time_Event)
  WIDGETS(SlotContentEnum, Slot_Content_List)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnRefreshUI();
  void OnNewDay() { OnRefreshUI(); }

  OrderedMap<std::string, ShopInventoryPackageSlotUIEntity*> PackageSlotDic;
};

}  // namespace Tessera
