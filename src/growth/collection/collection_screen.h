// The album screen. It has a page for each trophy, grouped by land. A tap on a page opens a window in which
// the player raises its level. In two other tabs, he makes treasures and goods for the inventory.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/screen_window.h"
#include "core/screens/tab_group.h"
#include "growth/collection/collection_slots.h"

namespace Tessera {

class CollectionUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "CollectionUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Tab_Button_Make, Tab_Button_Inventory_Product,
          Tab_Button_Product, Button_Make_Win_BackWall, Button_Make_Win_Close, Button_Prev, Button_Next,
          Button_Make_Win_Make)
  WIDGETS(TextEnum, Set_Lang_Collection_UI_Title, Set_Lang_Collection_UI_Tab_Button_Make,
          Set_Lang_Collection_UI_Tab_Button_Inventory_Product, Set_Lang_Collection_UI_Tab_Button_Product,
          Set_Lang_Collection_UI_Make_Win_Title, Set_Item_Name, Set_Item_Level, Set_Effect, Set_Next_Effect,
          Set_Lang_Collection_UI_Win_Make_Price, Set_Need_Amount, Set_Lang_Collection_UI_Drop,
          Set_Monster_Name, Set_Monster_Spawn_Stage, Set_Lang_Collection_UI_Button_Make_Win_Make)
  WIDGETS(ImageEnum, Set_Ground, Set_Item_Icon, Set_Monster_Icon, Set_Need_Fill, Set_Tab_Content_Make,
          Set_Tab_Content_Product, Set_Tab_Content_Inventory_Product)
  WIDGETS(TabContentEnum, Tab_Content_Make, Tab_Content_Product, Tab_Content_Inventory_Product)
  WIDGETS(SlotContentEnum, Slot_Content_Item, Slot_Content_Product, Slot_Content_Inventory_Product)
  WIDGETS(WindowEnum, Window_Make)
  WIDGETS(GetObjectEnum, Get_Album_Scroll, Get_Upgrade_Particle)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnProgress();
  // If the tab is still locked, only shows a notice.
  void OnShowTab(TabContentEnum tab);

  void OnOpenWinMakeUI(std::string_view materialKey);
  void OnCloseWinMakeUI();
  void OnWinMakeButtonClick();

  std::string SelectedMaterialKey;  // of the page in Window_Make; empty while that window is closed
  OrderedMap<std::string, CollectionMaterialSlotUIEntity*> MaterialSlotDic;
  OrderedMap<std::string, CollectionMakeProductSlotUIEntity*> ProductSlotDic, InventoryProductSlotDic;

 private:
  struct Land {
    std::string map;
    CollectionLandSlotUIEntity* heading;
    std::vector<std::string> pages;
  };
  void BuildAlbum();
  void BuildWorkshop();
  void RefreshAlbum();
  void ScrollToUpgrade();
  void RefreshWindow();
  void RefreshProducts();
  void RefreshInventoryProducts();
  void ShowPage(std::string_view materialKey);

  TabGroup<TabContentEnum> tabs_;
  ScreenWindow window_;
  std::vector<Land> lands_;
};

}  // namespace Tessera
