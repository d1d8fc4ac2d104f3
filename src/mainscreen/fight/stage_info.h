// The head-up display of the main stage: which stage and phase is fought, how many monsters of the phase are
// down, how much time is left, and the switch that lets a won stage lead on to the next. The stage's routine
// tells when a stage and its phases begin; all values come from the running stage.
#pragma once

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class StageInfoUIManager;

// The title, with three signs for the phases.
class StageLevelUISystem {
 public:
  explicit StageLevelUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  void OnUpdateUIStageLevelAndPhase();

 private:
  StageInfoUIManager& screen_;
};

// How many monsters of the phase are down, followed twice a second.
class GoalKillUISystem {
 public:
  explicit GoalKillUISystem(StageInfoUIManager& screen) : screen_(screen) {}
  // Only for the main stage.
  void OnStartMonitoring();
  void OnStopMonitoring() { monitoring_.Stop(); }
  void OnUpdateStageGoalUI();

 private:
  Routine Monitor();
  StageInfoUIManager& screen_;
  RoutineHandle monitoring_;
  int shownKills_ = -1, shownGoal_ = -1;
};

// The seconds left, followed four times a second until they are over.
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

// The looks of the switch; its button is named after what the next tap does.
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
  // The part that shows the phase's goal.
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
