// The dice board: a press throws the die, and the token hops to its cell.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "events/dice/dice_rules.h"

namespace Tessera {

class DiceMarbleSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "DiceMarbleSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Reward_Amount, Set_Lang_Dice_Marble_UI_Start)
  WIDGETS(ImageEnum, Set_Reward_Icon)
  WIDGETS(GetObjectEnum, Get_Start_Panel, Get_Land_Panel, Get_Reached)

  // `startPackKey`: reward for a completed lap, which the start cell shows.
  void Show(const DiceMarbleCellInfo& cell, std::string_view startPackKey);

  std::string ItemKey;
};

class DiceMarbleUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "DiceMarbleUI";
  WIDGETS(ButtonEnum, Back_Wall, Button_Close, Button_Guide, Button_Play)
  WIDGETS(TextEnum, Set_Lang_Dice_Marble_UI_Title, Set_Lang_Dice_Marble_UI_Motto,
          Set_Lang_Dice_Marble_UI_Remain_Time, Set_Need_Item_Amount, Set_Lang_Dice_Marble_UI_Button_Play)
  WIDGETS(ImageEnum, Set_Need_Item_Icon)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(SlotContentEnum, Slot_Content_Land)
  WIDGETS(GetObjectEnum, Get_Dice_Default, Get_Dice_Animation, Get_Dice_Result_1, Get_Dice_Result_2,
          Get_Dice_Result_3, Get_Dice_Result_4, Get_Dice_Result_5, Get_Dice_Result_6, Get_Player)

  void OnInit();
  // Opens only if an event is running and the device's clock is right.
  void OnOpenUI();
  // If a throw is still being shown, shows its prizes at once.
  void OnCloseUI();
  void OnNewDay() { ShowDaysLeft(); }
  void OnPlayButtonClick();

  bool IsPlayEnd = true;  // no throw is being shown
  SlotList<DiceMarbleSlotUIEntity> DiceMarbleSlotList;

 private:
  void SetBoard(const DiceMarbleInfo& info);
  void ShowDaysLeft();
  Routine FollowNeedItem();
  Routine ShowThrow();
  void OnStopDicePlay();
  void ShowPrizes();
  void SetPlayEnd(bool isEnd);
  // `face`: 1 to 6, 0 for the die at rest, -1 while it rolls.
  void ShowDice(int face);
  void OnMoveToSlotByCellIndex(int cell, double seconds);

  DiceThrow thrown_;  // the throw being shown
  RoutineHandle play_, needItem_;
};

}  // namespace Tessera
