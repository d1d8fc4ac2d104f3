// The tailor: turns materials into a costume or weapon look, once the player has the level for it.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

// A material, with the amounts that the player has and needs.
class SkinMakerRecipeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkinMakerRecipeSlotUI";
  WIDGETS(TextEnum, Set_Item_Name, Set_Item_Description, Set_Need_Amount)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Icon)

  void Show(const ItemInventoryData& material);
};

class SkinMakerUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkinMakerUI";
  WIDGETS(ButtonEnum, Back_Wall, Button_Close, Button_Guide, Button_Make)
  WIDGETS(TextEnum, Set_Lang_Skin_Maker_UI_Title, Set_Skin_Name, Set_Skin_Desc, Set_Lang_Skin_Maker_UI_Recipe,
          Set_Lang_Skin_Maker_UI_Button_Make, Set_Level_Condition)
  WIDGETS(ImageEnum, Set_Grade_Ground)
  WIDGETS(SlotContentEnum, Slot_Content_Recipe)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(GetObjectEnum, Get_Avatar)

  void OnInit();
  void OnOpenUI(std::string_view itemKey);
  void OnCloseUI();

  void OnMakeButtonClick();

  std::string SelectedItemKey;

 private:
  SlotList<SkinMakerRecipeSlotUIEntity> recipe_;
};

}  // namespace Tessera
