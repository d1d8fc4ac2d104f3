// Where the player chooses the stage to play, up to the highest one reached, and sees what it drops and who
// lives there.
#pragma once

#include <string>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

// A good or a monster; the last two belong to monsters.
struct StageThing {
  std::string icon, name, element, dropIcon;
};

class StageListSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "StageListSlotUI";
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(ImageEnum, Set_Icon, Set_Elemental, Set_Drop_Item_Icon)

  void Show(const StageThing& thing);
};

class StageListUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "StageListUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Stage_Move, Left_Button, Right_Button)
  WIDGETS(TextEnum, Set_Select_Stage_Number)
  WIDGETS(SlotContentEnum, Slot_Content_Stage_Items)
  WIDGETS(GetObjectEnum, Get_Stage_Number_Slider)

  void OnInit();
  // Only from the main stage.
  void OnOpenUI();
  void OnCloseUI();

  // Chooses the nearest level that can be played. The slider spans the thousand levels around it.
  void OnSetSliderRange(int selectStageLevel);
  int SelectStageLevel = 1;

 private:
  void OnSliderChange(double value);
  void OnStageMoveButtonClick();
  void OnRefreshUI();

  SlotList<StageListSlotUIEntity> stageSlotList_;
  RoutineHandle delayHandle_;  // runs while the player can't move again
};

}  // namespace Tessera
