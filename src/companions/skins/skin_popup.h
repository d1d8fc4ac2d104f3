// Shows a costume or weapon look on the hero. The player can equip, unequip or buy it here, or go on to the
// tailor. The arrows lead to the previous and the next look of the same kind.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class SkinPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkinPopupUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Left, Button_Right, Button_Equip, Button_Un_Equip,
          Button_Purchase, Button_Skin_Maker, Button_Exchange)
  WIDGETS(TextEnum, Set_Skin_Name, Set_Skin_Grade, Set_Skin_Effect, Set_Button_Equip, Set_Button_Un_Equip,
          Set_Button_Purchase, Set_Lang_Skin_Popup_UI_Button_Skin_Maker, Set_Exchange_Item_Amount,
          Set_Lang_Equip_Enchant_UI_Endowment_Effect, Set_Stat_Name, Set_Stat_Value)
  WIDGETS(ImageEnum, Set_Grade_Ground, Set_Grade_Plaque)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(GetObjectEnum, Get_Avatar, Get_Worn, Get_Not_Owned, Get_Stat_Panel)

  void OnInit();
  void OnOpenUI(std::string_view itemKey);
  void OnCloseUI();
  void OnUpdate(double) override;

  void OnEquipButtonClick();
  void OnUnEquipButtonClick();
  void OnPurchaseButtonClick();

  std::string SelectedItemKey;

 private:
  void ShowButtons();
  void ShowPurchase(std::string_view shopKey);
  void ShowEffect();
  // Returns the key of the previous (-1) or next (1) costume or weapon look in the gear screen's list, or an
  // empty text at the ends of the list.
  std::string Neighbour(int way) const;
  void Step(int way);
  void OnChanged();

  // Paths of the pictures of the previous and the next costume. They are loaded early, so that a tap on an
  // arrow shows the costume at once.
  std::vector<std::string> neighbours_;
};

}  // namespace Tessera
