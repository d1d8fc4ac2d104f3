// Saves battery: the fight continues behind a dark screen, without music and effects, and loot is credited at
// once. Only the slider on that screen ends this mode.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

// Set and clear GetDataRealTime::IsPowerSaveMode, which code for effects and sounds checks.
namespace PowerSaveModeSystem {
void OnPowerSaveMode();
void OnPowerSaveModeOff();
}  // namespace PowerSaveModeSystem

class PowerSaveModeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PowerSaveModeUI";
  WIDGETS(TextEnum, Set_Title, Set_Timer, Set_Lang_Power_Save_Mode_UI_Desc)
  WIDGETS(GetObjectEnum, Get_Slider)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

 private:
  void OnChangeSlider(double value);
  void OnPointerUp();
  Routine CountTime();

  Handle<Slider> slider_;
  RoutineHandle timerHandle_;
};

}  // namespace Tessera
