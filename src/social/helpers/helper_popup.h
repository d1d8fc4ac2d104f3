// The window in which the player calls a helper. It shows how many calls are left, and when the next call is
// added. HelperTimerUISystem shows the same on the play screen, on the button that opens this window.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class HelperPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "HelperPopupUI";
  WIDGETS(ButtonEnum, Black_Wall_Close, Button_Close, Button_Spawn)
  WIDGETS(TextEnum, Set_Lang_Helper_Popup_UI_Title, Set_Lang_Helper_Popup_UI_Explain, Set_Counter,
          Set_Lang_Helper_Popup_UI_Button_Spawn)
  WIDGETS(WindowEnum, Window_Main)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnSpawnButtonClick();

 private:
  Routine Count();

  RoutineHandle counterMonitorHandle_;
};

namespace HelperTimerUISystem {
void OnStartTimerAndCounterRefresh();
void OnStopTimer();
}  // namespace HelperTimerUISystem

}  // namespace Tessera
