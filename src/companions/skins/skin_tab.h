// The tab of the gear screen with all costumes and weapon looks that a player can own. A tap on one opens its
// popup.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

class EquipmentInventorySkinSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventorySkinSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info)
  WIDGETS(TextEnum, Set_Item_Name)
  WIDGETS(ImageEnum, Set_Class_Background, Set_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Equip_Panel, Get_Lock_Panel)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string SkinItemKey;
};

class SkinSubTabUISystem : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipmentInventorySkinTabUI";
  WIDGETS(ButtonEnum, Button_Sub_Tab_Skin, Button_Sub_Tab_Skin_Weapon)
  WIDGETS(TextEnum, Set_Lang_Equipment_Inventory_UI_Button_Sub_Tab_Skin,
          Set_Lang_Equipment_Inventory_UI_Button_Sub_Tab_Skin_Weapon)
  WIDGETS(TabContentEnum, Tab_Content_Skins, Tab_Content_Skin_Weapons)
  WIDGETS(SlotContentEnum, Slot_Content_Skin, Slot_Content_Skin_Weapon)
  WIDGETS(GetObjectEnum, Get_Active_Sub_Tab_Skin, Get_Active_Sub_Tab_Skin_Weapon)

  void OnInit();
  // Shows the list of costumes. Call whenever the tab is opened.
  void OnSkinSubTab();
  void OnRefreshUI();
  // Returns the keys of all weapon looks if `key` is one of them, otherwise those of all costumes in the tab.
  std::vector<std::string> GetListWith(std::string_view key) const;

  // The entries of both lists, by the key of their costume or weapon look.
  OrderedMap<std::string, EquipmentInventorySkinSlotUIEntity*> SkinSlotEntityDic;

 private:
  void AddSlot(std::string_view key, SlotContentEnum list);

  TabGroup<TabContentEnum> subTabs_;
};

}  // namespace Tessera
