// Shows the result of a summon of gear or relics. Then the player can draw again, once or repeatedly.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/ui_base.h"
#include "items/summon/draw_controls.h"

namespace Tessera {

class GachaUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GachaUI";
  WIDGETS(ButtonEnum, Retry_Type1_Button, Retry_Type2_Button, Retry_Type3_Button, Close_Button, Skip_Button,
          Button_Continue)
  WIDGETS(TextEnum, Set_Retry_Type1_Button, Set_Type1_Need_Item_Amount, Set_Retry_Type2_Button,
          Set_Type2_Need_Item_Amount, Set_Retry_Type3_Button, Set_Type3_Need_Item_Amount,
          Set_Lang_Gacha_UI_Close, Set_Lang_Gacha_UI_Skip, Set_Button_Continue, Set_Money)
  WIDGETS(ImageEnum, Set_Money_Icon, Set_Type1_Need_Item_Icon, Set_Type2_Need_Item_Icon,
          Set_Type3_Need_Item_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Reveal)
  WIDGETS(GetObjectEnum, Get_Gacha_Button_Panel, Get_Continue_Check)

  void OnInit();
  void OnOpenUI(std::string_view gachaKey, const std::vector<std::string>& itemKeys);
  void OnCloseUI();
  // Shows the whole result at once.
  void OnSkip() { drawControls_.OnSkip(); }

  std::string CurrentGachaKey;
  const std::vector<GachaSlotUIEntity*>& Things() const { return drawControls_.Things(); }

 private:
  DrawControls drawControls_;
  bool isSavePending_ = false;  // many items were summoned, so OnCloseUI saves on the server
};

}  // namespace Tessera
