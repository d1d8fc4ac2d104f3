// The strip of offers on the play screen: a button for each running offer, with the time left.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class ShopTargetMainGuideUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ShopTargetMainGuideUI";
  WIDGETS(ButtonEnum, Button_Stage, Button_Level, Button_Class)
  WIDGETS(TextEnum, Set_Stage_Name, Set_Stage_Timer, Set_Level_Name, Set_Level_Timer, Set_Class_Name,
          Set_Class_Timer)
  WIDGETS(ImageEnum, Set_Stage_Icon, Set_Level_Icon, Set_Class_Icon)

  void OnInit();
  // Appears once the player is on the main stage, if an offer is running.
  void OnOpenUI();
  void OnCloseUI();

 private:
  Routine Open();
  Routine Monitor();

  RoutineHandle openHandle_, monitorHandle_;
};

}  // namespace Tessera
