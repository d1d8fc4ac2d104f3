// The gear screen. It has a tab for each kind of equipment, one for skins and one for consumables. All pieces
// are listed, whether the player owns them or not, and a tap on a piece opens its page. Other buttons merge
// all copies of a kind at once and open the sets of equipment.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

class EquipmentInventoryInvenUISystem;
class SkinSubTabUISystem;

class EquipmentInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventorySlotUI";
  WIDGETS(ButtonEnum, Set_Item_Info_Button)
  WIDGETS(TextEnum, Set_Lang_Item_Level, Set_Lang_Item_Count)
  WIDGETS(ImageEnum, Set_Class_Grade, Set_Item_Icon, Set_Star_Grade, Set_Item_Count_Gauge, Set_Lock)
  WIDGETS(GetObjectEnum, Get_Equip_Panel, Get_Slot_Lock, Get_New_Icon)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string entityID;
};

class EquipmentInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Tab_Button_Weapon, Tab_Button_Armor, Tab_Button_Glove,
          Tab_Button_Helmet, Tab_Button_Skin, Tab_Button_Inventory, Button_Batch_Merge_Weapon,
          Button_Collection_Weapon, Button_Batch_Merge_Armor, Button_Collection_Armor,
          Button_Batch_Merge_Glove, Button_Collection_Glove, Button_Batch_Merge_Helmet,
          Button_Collection_Helmet)
  WIDGETS(TextEnum, Set_Lang_Equipment_Inventory_UI_Tab_Weapon, Set_Lang_Equipment_Inventory_UI_Tab_Armor,
          Set_Lang_Equipment_Inventory_UI_Tab_Glove, Set_Lang_Equipment_Inventory_UI_Tab_Helmet,
          Set_Lang_Equipment_Inventory_UI_Tab_Skin, Set_Lang_Equipment_Inventory_UI_Tab_Inventory,
          Set_Lang_Equipment_Inventory_UI_Button_Collection_Weapon,
          Set_Lang_Equipment_Inventory_UI_Button_Collection_Armor,
          Set_Lang_Equipment_Inventory_UI_Button_Collection_Glove,
          Set_Lang_Equipment_Inventory_UI_Button_Collection_Helmet,
          Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_0,
          Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_1,
          Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_2,
          Set_Lang_Equipment_Inventory_UI_Button_Batch_Merge_3)
  WIDGETS(ImageEnum, Set_Tab_Content_Weapon, Set_Tab_Content_Armor, Set_Tab_Content_Glove,
          Set_Tab_Content_Helmet, Set_Tab_Content_Skin, Set_Tab_Content_Inventory)
  WIDGETS(TabContentEnum, Tab_Content_Weapon, Tab_Content_Skin, Tab_Content_Inventory, Tab_Content_Armor,
          Tab_Content_Glove, Tab_Content_Helmet)
  WIDGETS(SlotContentEnum, Slot_Content_Weapon, Slot_Content_Armor, Slot_Content_Glove, Slot_Content_Helmet)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

  void OnTabChange(TabContentEnum tab);
  void OnTabRefresh(TabContentEnum tab);
  // Refreshes the list of the kind that the key names, whichever tab is open.
  void OnRefreshUICurrentTab(std::string_view itemKey);

  using SlotDic = OrderedMap<std::string, EquipmentInventorySlotUIEntity*>;
  SlotDic WeaponSlotEntityDic, ArmorSlotEntityDic, GloveSlotEntityDic, HelmetSlotEntityDic;
  SkinSubTabUISystem* SkinSubTabUISys = nullptr;
  EquipmentInventoryInvenUISystem* InvenUISys = nullptr;

 private:
  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
