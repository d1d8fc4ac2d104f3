// The display over the fights of the contents. Each part stands by itself: a content opens the bar when its
// stage begins, switches on what its fight needs, and closes it with the stage.
//
//   BattleBarUIManager& bar = Screen<BattleBarUIManager>();
//   bar.OnOpenUI();
//   bar.OnStartTimeMonitor();
//   bar.OnStartKillCounterMonitor();  // once the goal is known
//   bar.OnStartExit();                // raises the stage's exit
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
  // The fight is decided.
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
  // With every part hidden. The back key never closes the bar.
  void OnOpenUI();
  void OnCloseUI();
  void SetHideAllUI();

  void OnStartTimeMonitor();  // the time left, as a share of the whole
  void OnStopTimer();
  void OnStartKillCounterMonitor();
  void OnStopCounter();
  void OnStartRoundShow();  // the stage's round
  void OnShowInfiniteTowerFloor(std::string_view floor);
  void OnStopRound();
  void OnStartDamageCount() { DamageCountSys.OnStartView(); }
  void OnStartExit() { ButtonSys.OnShowUI(); }
  // The same, and leaving does this instead of what the stage had set.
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
