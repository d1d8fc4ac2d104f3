// What one sees of a duel: both fighters with the life that is left, the time between them, and the way out,
// which is a defeat.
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
  // The duel is decided.
  void OnSetExitButtonDisable() { ButtonUIDic[ButtonEnum::Button_Exit].SetInteractable(false); }

  SlotList<ArenaBattlePlayerSlotUIEntity> PlayerSlotList;

 private:
  void OnExitButtonClick();
  Routine Follow();
  RoutineHandle follow_;
};

}  // namespace Tessera
