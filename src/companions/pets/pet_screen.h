// The pet screen. It has three tabs: the selected pet above a list of all pets, the food roulette, and the
// recipes for pets, treats and lucky leaves.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/pets/pet_exchange.h"
#include "companions/pets/pet_roulette.h"
#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

struct StatInfoData;

// A slot for a pet that follows the hero.
class PetEquipSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetEquipSlotUI";
  WIDGETS(ButtonEnum, Button_Un_Equip)
  WIDGETS(ImageEnum, Set_Pet_Icon)
  WIDGETS(GetObjectEnum, Get_None_Equip)

  void Show(std::string_view petKey);  // "" for an empty slot
};

class PetSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetSlotUI";
  WIDGETS(ButtonEnum, Button_Select)
  WIDGETS(TextEnum, Set_Level)
  WIDGETS(ImageEnum, Set_Background, Set_Pet_Icon, Set_Star_Grade)
  WIDGETS(GetObjectEnum, Get_Not_Have, Get_Equip, Get_Selected)

  void OnInit(std::string_view key);
  void OnRefresh();

  std::string PetItemKey;
};

// An effect of a pet, and the class that unlocks it.
class PetEffectSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetEffectSlotUI";
  WIDGETS(TextEnum, Set_Effect_Type, Set_Effect_Name, Set_Effect_Value)
  WIDGETS(ImageEnum, Set_Lock_Condition)
  WIDGETS(GetObjectEnum, Get_Lock)

  void Show(std::string_view typeKey, const StatInfoData& stat, std::string_view value);
  void ShowLock(bool isLocked, int classLevel);
};

class PetUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetUI";
  WIDGETS(ButtonEnum, Close_Button, Tab_Button_Upgrade, Tab_Button_Food, Tab_Button_Exchange, Button_Equip,
          Button_Equip_Level_Upgrade, Button_Equip_Grade_Upgrade, Button_Food_Play, Button_Food_Play_30)
  WIDGETS(TextEnum, Set_Lang_Pet_UI_Title, Set_Lang_Pet_UI_Tab_Button_Upgrade,
          Set_Lang_Pet_UI_Tab_Button_Food, Set_Lang_Pet_UI_Tab_Button_Exchange,
          Set_Lang_Pet_UI_Equip_Pet_Select, Set_Select_Pet_Name, Set_Select_Pet_Level,
          Set_Select_Pet_Food_Amount, Set_Lang_Pet_UI_Button_Equip, Set_Lang_Pet_UI_Level_Upgrade,
          Set_Lang_Pet_UI_Grade_Upgrade, Set_Lang_Pet_UI_Food_Slot_Explain, Set_Food_Play_Need_Amount,
          Set_Lang_Pet_UI_Button_Food_Play, Set_Lang_Pet_UI_Button_Food_Play_30,
          Set_Lang_Pet_UI_Exchange_Explain, Set_Lang_Pet_UI_Meet_First, Set_Lang_Pet_Fairy_UI_Level_Max)
  WIDGETS(ImageEnum, Set_Select_Star_Class_Level, Set_Select_Pet_Food_Icon, Set_Food_Play_Need_Icon)
  WIDGETS(TabContentEnum, Tab_Content_Upgrade, Tab_Content_Food, Tab_Content_Exchange)
  WIDGETS(SlotContentEnum, Slot_Content_Equip_Pet, Slot_Content_Pet, Slot_Content_Effect, Slot_Content_Food_0,
          Slot_Content_Food_1, Slot_Content_Food_2, Slot_Content_Exchange_Recipe)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Button_Upgrade, Get_Active_Tab_Button_Food,
          Get_Active_Tab_Button_Exchange, Get_Pet_Avatar, Get_Upgrade_Particle, Get_Food_Area, Get_Follows,
          Get_Scroll_Food_Slot_0, Get_Scroll_Food_Slot_1, Get_Scroll_Food_Slot_2)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnSelectTab(TabContentEnum tab);

  std::string SelectedPetItemKey;
  std::vector<PetEquipSlotUIEntity*> PetEquipSlotList;
  OrderedMap<std::string, PetSlotUIEntity*> PetSlotDic;
  std::vector<PetEffectSlotUIEntity*> PetEffectSlotList;
  FoodPlayButtonUISystem FoodPlayButtonUISys{*this};
  ExchangeContentUISystem exchangeContentUISys{*this};

 private:
  void MakeSlots();
  void OnPetSelectButtonClick(std::string_view petItemKey);
  void OnEquipButtonClick();
  void OnUnEquipSlotButtonClick(int slotNo);
  void OnLevelUpgradeButtonClick();
  void OnGradeUpgradeButtonClick();

  void OnRefreshUpgradeUI();
  void SetEquipPanelUI();
  void SetPetInventoryUI();
  void SetSelectedPetInfoPanelUI();
  void SetFoodArea();
  void SetEffectList();
  void SetGrowthButtons();

  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
