// The head-up display of the main stage: stage and phase, kills in this phase, time left, and the
// break-through switch, which makes a victory lead to the next stage.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class StageInfoUIManager;

// The stage's name, and the icons of its three phases.
class StageLevelUISystem {
 public:
  explicit StageLevelUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  void OnUpdateUIStageLevelAndPhase();

 private:
  StageInfoUIManager& screen_;
};

// The kills in this phase, updated twice a second.
class GoalKillUISystem {
 public:
  explicit GoalKillUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  // Does nothing outside the main stage.
  void OnStartMonitoring();
  void OnStopMonitoring() { monitoring_.Stop(); }
  void OnUpdateStageGoalUI();

 private:
  Routine Monitor();
  StageInfoUIManager& screen_;
  RoutineHandle monitoring_;
  int shownKills_ = -1, shownGoal_ = -1;
};

// The remaining seconds, updated four times a second.
class PhaseTimeUISystem {
 public:
  explicit PhaseTimeUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  void OnStartTimeCountMonitor();
  void OnStopTimeCountMonitor() { monitoring_.Stop(); }

 private:
  Routine Monitor();
  StageInfoUIManager& screen_;
  RoutineHandle monitoring_;
};

// The look of the break-through switch. Its text says what the next tap does.
class BreakThroughUISystem {
 public:
  explicit BreakThroughUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  void OnStartBreakThrough();
  void OnStopBreakThrough();

 private:
  StageInfoUIManager& screen_;
};

class StageInfoUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "StageInfoUI";
  WIDGETS(ButtonEnum, Stage_Info_Button, Break_Through_Button)
  WIDGETS(TextEnum, Set_Stage_Name, Set_Remain_Time, Set_Stage_Goal, Set_Stage_Break_Through)
  WIDGETS(ImageEnum, Set_Phase_1, Set_Phase_2, Set_Phase_3)
  WIDGETS(WindowEnum, Window_Stage, Window_Goal)
  WIDGETS(GetObjectEnum, Get_Gauge_Slider, Get_Stage_Break_Through_Stop, Get_Stage_Break_Through_On)

  void OnInit();
  // The back key never closes the display.
  void OnOpenUI() { SetActive(true); }
  void OnCloseUI() { SetActive(false); }
  // Show and hide Window_Goal: the icons of the phases, the kills and the time left.
  void OnOpenGoalWinUI();
  void OnCloseGoalWinUI();

  StageLevelUISystem StageLevelUISys{*this};
  GoalKillUISystem GoalKillUISys{*this};
  PhaseTimeUISystem PhaseTimeUISys{*this};
  BreakThroughUISystem BreakThroughUISys{*this};

 private:
  void OnStageInfoButton();
  void OnStageBreakThroughButtonClick();
};

}  // namespace Tessera
