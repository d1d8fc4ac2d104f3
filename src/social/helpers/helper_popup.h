// The window that shows how many calls for helpers are left, and calls one. HelperTimerUISystem updates the
// numbers on its button on the play screen.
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
