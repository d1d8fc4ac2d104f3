// The screen that equips a partner with a weapon: a list of all weapons, and the partner with the selected
// one. Nothing opens this screen yet.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class PartnerWeaponItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponItemSlotUI";
  WIDGETS(ButtonEnum, Button_Select)
  WIDGETS(TextEnum, Set_Level)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon, Set_Star_Grade, Set_Equip_Partner_Profile)
  WIDGETS(GetObjectEnum, Get_Select_Layer)

  void OnInit(int id);
  // Updates the selection mark and the portrait of the partner who carries the weapon.
  void OnRefresh(int selectedWeaponId);

  int PartnerWeaponId = 0;
};

class PartnerWeaponUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponUI";
  WIDGETS(ButtonEnum, Back_Wall_Close, Button_Close, Tab_Button_List, Tab_Button_Dismantle, Button_Equip,
          Button_Un_Equip, Button_Slot_Enchant, Win_Close_Button)
  WIDGETS(TextEnum, Set_Goods_Amount, Set_Inventory_Count, Set_Equip_Name, Set_Equip_Level,
          Set_Lang_Partner_Weapon_UI_Tab_Button_List, Set_Lang_Partner_Weapon_UI_Tab_Button_Dismantle,
          Set_Lang_Partner_Weapon_UI_Button_Equip, Set_Lang_Partner_Weapon_UI_Button_Un_Equip,
          Set_Lang_Partner_Weapon_UI_Button_Slot_Enchant, Set_Slot_Enchant_Title,
          Set_Lang_Partner_Weapon_UI_Empty, Set_Lang_Partner_Weapon_UI_Dismantle_Later,
          Set_Lang_Partner_Weapon_UI_Slot_Enchant_Later)
  WIDGETS(ImageEnum, Set_Goods_Icon, Set_Grade_Ground, Set_Equip_Background, Set_Equip_Icon, Set_Equip_Star)
  WIDGETS(SlotContentEnum, Slot_Content_list)
  WIDGETS(WindowEnum, Window_List, Window_Dismantle, Window_Slot_Enchant)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Button_List, Get_Active_Tab_Button_Dismantle, Get_Avatar,
          Get_Weapon_Scroll, Get_Empty)

  void OnInit();
  // Doesn't open if the player hasn't met this partner.
  void OnOpenUI(std::string_view partnerKey);
  void OnCloseUI();
  void OnOpenSlotEnchantWindowUI();
  void OnCloseSlotEnchantWindowUI() { slotEnchant_.Close(); }
  void OnSelectAndRefreshUI(int weaponId);

  std::string SelectedPartnerKey;
  int SelectedWeaponItemId = 0;  // 0 for none
  SlotList<PartnerWeaponItemSlotUIEntity> WeaponSlotList;

 private:
  void OnEquip();
  void OnUnEquip();
  void SelectFirst();
  void ShowWeapons();
  void OnRefreshHeaderUI();
  void OnRefreshUI();

  TabGroup<WindowEnum> tabs_;
  ScreenWindow slotEnchant_;
};

}  // namespace Tessera
