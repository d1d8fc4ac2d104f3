// The screen on which the player chooses a main stage, up to the highest one reached. It lists the
// stage's loot and monsters.
#pragma once

#include <string>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

// A kind of loot or a monster. Only monsters have `element` and `dropIcon`.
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
  // Does nothing outside the main stage.
  void OnOpenUI();
  void OnCloseUI();

  // Selects the playable stage nearest to `selectStageLevel`. The slider covers the playable stages of the
  // same thousand, such as 1001 to 2000.
  void OnSetSliderRange(int selectStageLevel);
  int SelectStageLevel = 1;

 private:
  void OnSliderChange(double value);
  void OnStageMoveButtonClick();
  void OnRefreshUI();

  SlotList<StageListSlotUIEntity> stageSlotList_;
  RoutineHandle delayHandle_;  // runs until the player may change the stage again
};

}  // namespace Tessera
