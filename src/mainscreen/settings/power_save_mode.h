// Rest for the battery: the fight goes on in the dark, without pictures and sounds, and what it brings is
// booked at once. Only the slider leads back.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

// Whatever would be seen or heard asks GetDataRealTime.IsPowerSaveMode before it begins.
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
