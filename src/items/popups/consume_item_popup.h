// Describes one item. Random boxes can be opened here, one batch at a time or automatically.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class ConsumeItemPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ConsumeItemPopupUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Amount_Down, Button_Amount_Up, Button_Amount_Full,
          Button_Consume, Button_Auto_Consume)
  WIDGETS(TextEnum, Set_Item_Name, Set_Lang_Comsume_Item_Popup_UI_Have_Amount, Set_Item_Amount,
          Set_Drop_Item_List, Set_Consume_Amount, Set_Lang_Consume_Item_Popup_UI_Button_Consume,
          Set_Lang_Consume_Item_Popup_UI_Button_Auto_Consume)
  WIDGETS(ImageEnum, Set_Item_Ground, Set_Item_Icon)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(GetObjectEnum, Get_Slider_Panel, Get_Amount_Slider, Get_Auto_Consume_Check)

  void OnInit();
  // If `isConsumeShow` is false, the button that opens boxes is hidden.
  void OnOpenUI(std::string_view itemKey, bool isConsumeShow);
  void OnCloseUI();

  // Opens the chosen number of boxes.
  void OnConsumeButtonClick();
  // Turn automatic opening on and off. While it is on, each batch is followed by the next until no box is
  // left.
  void SetUse();
  void SetNone();

  std::string ItemKey;
  int64_t ItemUseAmount = 0;

 private:
  void OnAutoConsumeCheck();
  void SetAmount(int64_t amount);
  Routine ReplayConsume();

  Slider* amountSlider_ = nullptr;
  RoutineHandle replayConsumeHandle_;
};

}  // namespace Tessera
