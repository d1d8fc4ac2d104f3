// The display for fights outside the main stage, such as dungeons. It opens and closes with each kind of
// stage that lists it in game/stage_kinds.cpp. Its parts are independent. battle/stage/stage_course.cpp turns
// on the ones that a stage needs, except the label with the tower's floor:
//
//   BattleBarUIManager& bar = Screen<BattleBarUIManager>();
//   bar.OnStartTimeMonitor();
//   bar.OnStartKillCounterMonitor();  // once the goal is known
//   bar.OnStartExit();                // its button raises StageExitEvent
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "mainscreen/fight/damage_count.h"

namespace Tessera {

class BattleBarUIManager;

class BattleBarUIButtonSystem {
 public:
  explicit BattleBarUIButtonSystem(BattleBarUIManager& bar) : bar_(bar) {}
  void OnInit();
  void OnShowUI();
  // Call when the stage ends.
  void OnDisableExitButton();

 private:
  void OnExitButtonClick();
  BattleBarUIManager& bar_;
};

class BattleBarUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BattleBarUI";
  WIDGETS(ButtonEnum, Button_Exit)
  WIDGETS(TextEnum, Set_Counter_Count, Set_Round, Set_Damage_Count, Set_Mark_Name, Set_Mark_Damage,
          Set_Lang_Battle_Bar_UI_Exit)
  WIDGETS(ImageEnum, Set_Counter_Slider, Set_Timer_Slider, Set_Mark_Slider)
  WIDGETS(WindowEnum, Window_Counter, Window_Timer, Window_Round, Window_Damage_Count, Window_Damage_Mark,
          Window_Button)
  WIDGETS(GetObjectEnum, Get_Mark_Reached)

  void OnInit();
  // Opens the bar with all parts hidden. The back key never closes it.
  void OnOpenUI();
  void OnCloseUI();
  void SetHideAllUI();

  void OnStartTimeMonitor();  // shows the time left in a gauge
  void OnStopTimer();
  void OnStartKillCounterMonitor();
  void OnStopCounter();
  void OnStartRoundShow();  // shows the current round of the stage
  void OnShowInfiniteTowerFloor(std::string_view floor);
  void OnStopRound();
  void OnStartDamageCount() { DamageCountSys.OnStartView(); }
  void OnStartExit() { ButtonSys.OnShowUI(); }
  // Shows the exit button, and replaces what the stage does on exit with `action`.
  void OnStartExit(Action action);

  BattleBarUIButtonSystem ButtonSys{*this};
  BattleBarUIDamageCountSystem DamageCountSys{*this};

 private:
  Routine FollowTime();
  Routine FollowKills();
  void ShowLabel(std::string_view text);

  RoutineHandle timerHandle_, monitorHandle_;
};

}  // namespace Tessera
