// Display of a duel: the HP of both fighters, the remaining time, and a button to leave, which counts as a
// defeat.
#pragma once

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "mainscreen/fight/player_battle.h"

namespace Tessera {

class ArenaBattleUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ArenaBattleUI";
  WIDGETS(ButtonEnum, Button_Exit)
  WIDGETS(TextEnum, Set_Remain_Time, Set_Lang_Battle_UI_Button_Exit)
  WIDGETS(SlotContentEnum, Slot_Content_Player)
  WIDGETS(WindowEnum, Window_Main, Window_Goal, Window_Player_List, Window_Button)

  void OnInit();
  void OnOpenUI(PlayerEntity& hero, PlayerEntity& rival);
  void OnCloseUI();
  // Call when the duel is decided.
  void OnSetExitButtonDisable() { ButtonUIDic[ButtonEnum::Button_Exit].SetInteractable(false); }

  SlotList<ArenaBattlePlayerSlotUIEntity> PlayerSlotList;

 private:
  void OnExitButtonClick();
  Routine Follow();
  RoutineHandle follow_;
};

}  // namespace Tessera
