#include "mainscreen/fight/battle_bar.h"

#include "battle/stage/stage_records.h"
#include "battle/stage/stage_timers.h"
#include "core/events/update_manager.h"
#include "core/screens/key_texts.h"
#include "core/screens/rolling_gauge.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/canvas/irreversible.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

using TextEnum = BattleBarUIManager::TextEnum;
using ImageEnum = BattleBarUIManager::ImageEnum;
using WindowEnum = BattleBarUIManager::WindowEnum;
using ButtonEnum = BattleBarUIManager::ButtonEnum;

namespace {
const StageContainer& Stage() {
  return RunData<StageContainer>();
}
}  // namespace

// --- Time and kills

void BattleBarUIManager::OnStartTimeMonitor() {
  ImageUIic[ImageEnum::Set_Timer_Slider].SetFill(1);
  WindowUIDic[WindowEnum::Window_Timer].SetActive(true);
  RestartRoutine(timerHandle_, FollowTime(), this);
}

Routine BattleBarUIManager::FollowTime() {
  constexpr double kStep = .1;
  for (;;) {
    AnimateGauge(ImageUIic[ImageEnum::Set_Timer_Slider], Stage().GetTimerFillAmount(), kStep);
    co_await Seconds(kStep);
  }
}

void BattleBarUIManager::OnStopTimer() {
  timerHandle_.Stop();
  WindowUIDic[WindowEnum::Window_Timer].SetActive(false);
}

void BattleBarUIManager::OnStartKillCounterMonitor() {
  ImageUIic[ImageEnum::Set_Counter_Slider].SetFill(0);
  WindowUIDic[WindowEnum::Window_Counter].SetActive(true);
  RestartRoutine(monitorHandle_, FollowKills(), this);
}

Routine BattleBarUIManager::FollowKills() {
  for (;;) {
    TextUIDic[TextEnum::Set_Counter_Count].Set(std::to_string(Stage().CurrentKillCount) + "/" +
                                               std::to_string(Stage().GoalKillCount));
    AnimateGauge(ImageUIic[ImageEnum::Set_Counter_Slider], StageBattleKillCountSystem::GetCountFillAmount(),
                 .3);
    co_await Seconds(.25);
  }
}

void BattleBarUIManager::OnStopCounter() {
  monitorHandle_.Stop();
  WindowUIDic[WindowEnum::Window_Counter].SetActive(false);
}

// --- The exit button

void BattleBarUIButtonSystem::OnInit() {
  Button& exit = bar_.ButtonUIDic[ButtonEnum::Button_Exit];
  exit.OnClick.Add({this, &BattleBarUIButtonSystem::OnExitButtonClick});
  exit.Object().Add<Irreversible>();  // may be below the cross of the shop
}

void BattleBarUIButtonSystem::OnShowUI() {
  bar_.WindowUIDic[WindowEnum::Window_Button].SetActive(true);
  bar_.ButtonUIDic[ButtonEnum::Button_Exit].SetInteractable(true);
}

void BattleBarUIButtonSystem::OnDisableExitButton() {
  bar_.ButtonUIDic[ButtonEnum::Button_Exit].SetInteractable(false);
}

void BattleBarUIButtonSystem::OnExitButtonClick() {
  SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
  OnDisableExitButton();
  UpdateManager::GetInstance().StageExitEvent.OnStartAndClear();
}

// --- The bar

void BattleBarUIManager::OnInit() {
  ButtonSys.OnInit();
  SetKeyTexts(*this);
  SetHideAllUI();
}

void BattleBarUIManager::OnOpenUI() {
  SetHideAllUI();
  SetActive(true);
}

void BattleBarUIManager::OnCloseUI() {
  SetHideAllUI();
  SetActive(false);
}

void BattleBarUIManager::SetHideAllUI() {
  OnStopCounter();
  OnStopTimer();
  OnStopRound();
  DamageCountSys.OnHideUI();
  WindowUIDic[WindowEnum::Window_Button].SetActive(false);
}

void BattleBarUIManager::OnStartRoundShow() {
  ShowLabel(GetWord::Key("Lang_Battle_Bar_UI_Round_N", {std::to_string(Stage().CurrentPhase)}));
}

void BattleBarUIManager::OnShowInfiniteTowerFloor(std::string_view floor) {
  ShowLabel(GetWord::Key("Lang_Default_N_Floor", {std::string(floor)}));
}

void BattleBarUIManager::OnStopRound() {
  WindowUIDic[WindowEnum::Window_Round].SetActive(false);
}

void BattleBarUIManager::ShowLabel(std::string_view text) {
  TextUIDic[TextEnum::Set_Round].Set(text);
  WindowUIDic[WindowEnum::Window_Round].SetActive(true);
}

void BattleBarUIManager::OnStartExit(Action action) {
  OnStartExit();
  UpdateManager::GetInstance().StageExitEvent.OnReplaceEvent(std::move(action));
}

}  // namespace Tessera
