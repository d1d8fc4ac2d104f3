#include "mainscreen/fight/stage_info.h"

#include <array>
#include <cmath>

#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "mainscreen/stage_list.h"
#include "quests/quest_tracker.h"

namespace Tessera {

using TextEnum = StageInfoUIManager::TextEnum;
using ImageEnum = StageInfoUIManager::ImageEnum;
using GetObjectEnum = StageInfoUIManager::GetObjectEnum;

namespace {
const StageContainer& Stage() {
  return RunData<StageContainer>();
}
}  // namespace

// --- Stage, kills and time

void StageLevelUISystem::OnUpdateUIStageLevelAndPhase() {
  const int phase = Stage().CurrentPhase;
  const std::string name = StageMainStageLevelSystem::GetStageName(StageDataInfoSystem::GetPlayStageLevel()) +
                           " (" + std::to_string(phase) + "/3)";
  screen_.TextUIDic[TextEnum::Set_Stage_Name].Set(GetWord::Key("Lang_Stage_Info_UI_Is_Monster", {name}));

  constexpr std::array kSigns{ImageEnum::Set_Phase_1, ImageEnum::Set_Phase_2, ImageEnum::Set_Phase_3};
  for (int i = 0; i < int(kSigns.size()); ++i) {
    constexpr Colour kWon{.48f, .91f, .29f}, kFought{1, .82f, .25f}, kAhead{.42f, .35f, .68f};
    screen_.ImageUIic[kSigns[i]].SetColour(i + 1 < phase ? kWon : i + 1 == phase ? kFought : kAhead);
  }
}

void GoalKillUISystem::OnStartMonitoring() {
  if (Stage().PlayStageType == StageEnum::MainWorld) RestartRoutine(monitoring_, Monitor(), &screen_);
}

Routine GoalKillUISystem::Monitor() {
  for (;;) {
    OnUpdateStageGoalUI();
    co_await Seconds(.5);
  }
}

void GoalKillUISystem::OnUpdateStageGoalUI() {
  const int kills = Stage().CurrentKillCount, goal = Stage().GoalKillCount;
  if (kills == shownKills_ && goal == shownGoal_) return;
  shownKills_ = kills;
  shownGoal_ = goal;
  screen_.TextUIDic[TextEnum::Set_Stage_Goal].Set(std::to_string(kills) + "/" + std::to_string(goal));
  if (auto* gauge = screen_.GetObjectUIDic[GetObjectEnum::Get_Gauge_Slider].Get<Slider>())
    gauge->Set(goal > 0 ? double(kills) / goal : 0);
}

void PhaseTimeUISystem::OnStartTimeCountMonitor() {
  RestartRoutine(monitoring_, Monitor(), &screen_);
}

Routine PhaseTimeUISystem::Monitor() {
  Text& label = screen_.TextUIDic[TextEnum::Set_Remain_Time];
  constexpr double kHurry = 10;
  while (Stage().TimerRemainSeconds > 0) {
    label.SetColour(Stage().TimerRemainSeconds > kHurry ? Colour() : Colour{1, .55f, .5f});
    const std::string seconds = std::to_string(std::lround(Stage().TimerRemainSeconds));
    label.Set(seconds.size() < 2 ? "0" + seconds : seconds);
    co_await Seconds(.25);
  }
  label.Set("-");
}

// --- Break-through

void BreakThroughUISystem::OnStartBreakThrough() {
  screen_.GetObjectUIDic[GetObjectEnum::Get_Stage_Break_Through_Stop].SetActive(false);
  screen_.GetObjectUIDic[GetObjectEnum::Get_Stage_Break_Through_On].SetActive(true);
  screen_.TextUIDic[TextEnum::Set_Stage_Break_Through].Set(
      GetWord::Key("Lang_Stage_Info_UI_Break_Through_Stop"));
}

void BreakThroughUISystem::OnStopBreakThrough() {
  screen_.GetObjectUIDic[GetObjectEnum::Get_Stage_Break_Through_Stop].SetActive(true);
  screen_.GetObjectUIDic[GetObjectEnum::Get_Stage_Break_Through_On].SetActive(false);
  screen_.TextUIDic[TextEnum::Set_Stage_Break_Through].Set(
      GetWord::Key("Lang_Stage_Info_UI_Break_Through_Start"));
}

void StageInfoUIManager::OnStageBreakThroughButtonClick() {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  if (StageBreakThroughSystem::IsBreakThroughTrue()) {
    StageBreakThroughSystem::OnNotUseBreakThrough();
    BreakThroughUISys.OnStopBreakThrough();
  } else {
    StageBreakThroughSystem::OnUseBreakThrough();
    BreakThroughUISys.OnStartBreakThrough();
    QuestTracker::SetInTutorial(QuestConditionTargetEnum::Ui_Stage_Break_Through);
  }
}

// --- The screen

void StageInfoUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Stage_Info_Button].OnClick.Add({this, &StageInfoUIManager::OnStageInfoButton});
  Button& advance = ButtonUIDic[ButtonEnum::Break_Through_Button];
  advance.OnClick.Add({this, &StageInfoUIManager::OnStageBreakThroughButtonClick});
  ButtonExtension::OnIgnoreSecondTap(advance);
  BreakThroughUISys.OnStopBreakThrough();
}

void StageInfoUIManager::OnOpenGoalWinUI() {
  WindowUIDic[WindowEnum::Window_Goal].SetActive(true);
}

void StageInfoUIManager::OnCloseGoalWinUI() {
  WindowUIDic[WindowEnum::Window_Goal].SetActive(false);
}

void StageInfoUIManager::OnStageInfoButton() {
  Screen<StageListUIManager>().OnOpenUI();
}

}  // namespace Tessera
