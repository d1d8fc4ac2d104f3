// The page of the hero screen with all partners, met or not. It shows the selected partner, his stats, and
// the copies that his next level or merge needs. Equipping or upgrading a partner also changes the running
// fight, unless its stage has no partners.
#pragma once

#include <map>
#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "items/item_records.h"

namespace Tessera {

struct PartnerInfo;

class PartnerSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PartnerSlotUI";
  WIDGETS(ButtonEnum, Button_Select)
  WIDGETS(TextEnum, Set_Level, Set_Amount)
  WIDGETS(ImageEnum, Set_Background, Set_Icon, Set_Start_Grade, Set_Amount_Gauge)
  WIDGETS(GetObjectEnum, Get_Selected, Get_Equip, Get_Not_Have, Get_Item_Max_Layer)

  void OnInit(std::string_view key);
  void OnRefresh();
  void OnSelected(bool isActive) { GetObjectUIDic[GetObjectEnum::Get_Selected].SetActive(isActive); }

  std::string ItemPartnerKey;
};

class PartnerStatSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PartnerStatSlotUI";
  WIDGETS(TextEnum, Set_Stat_Name, Set_Stat_Value)
};

class PartnerUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PartnerUI";
  WIDGETS(ButtonEnum, Button_Guide, Button_Summon, Button_Enchant, Button_All_Enchant, Button_Un_Equip,
          Button_Equip)
  WIDGETS(TextEnum, Set_Partner_Name, Set_Partner_Level, Set_Have_Amount, Set_Lang_Partner_UI_Button_Enchant,
          Set_Lang_Partner_UI_Button_Summon, Set_Lang_Partner_UI_Button_All_Enchant,
          Set_Lang_Partner_UI_Button_Un_Equip, Set_Lang_Partner_UI_Button_Equip)
  WIDGETS(ImageEnum, Set_Grade_Ground, Set_Partner_Profile, Set_Equip_Weapon_Background,
          Set_Equip_Weapon_Icon, Set_Equip_Skill_Icon, Set_Level_Gauge)
  WIDGETS(SlotContentEnum, Slot_Content_Stat, Slot_Content_Partner)
  WIDGETS(GetObjectEnum, Get_Avatar, Get_Grown, Get_Partner_Scroll)

  void OnInit();
  void OnOpenUI();
  void OnRefreshAllUI();
  void OnSetPartnerSelect(std::string_view partnerKey);

  OrderedMap<std::string, PartnerSlotUIEntity*> PartnerSlotDic;
  std::string SelectedPartnerKey;

 private:
  void OnEquipProcess();
  void OnUnEquipProcess();
  void OnSelectPartnerLevelEnchant();
  void OnAllPartnerLevelEnchant();
  // Levels of the partners on the field, by partner key.
  using Levels = std::map<std::string, int>;
  static Levels FightersLevels();
  // Updates the partners on the field, and plays an effect on those whose level has risen.
  void OnGrown(const Levels& before);

  void ShowHeader();
  void ScrollToSelected();
  void ShowGrowth(const ItemInventoryData* partner);
  void SetStatListPanel(const PartnerInfo& info);

  SlotList<PartnerStatSlotUIEntity> stats_;
};

}  // namespace Tessera
