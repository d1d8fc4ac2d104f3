#include "mainscreen/fight/world_effect.h"

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {

namespace {

Routine CallAfter(double seconds, Action action) {
  co_await Seconds(seconds);
  action();
}

}  // namespace

void WorldEffectUIManager::OnInit() {
  SetKeyTexts(*this);
  SceneObject& confetti = SceneObject::Create("Confetti", &GetObjectUIDic[GetObjectEnum::Get_Effect_Victory]);
  confetti_ = &confetti.Add<EffectRenderer>("Victory_Confetti");
  confetti_->Stop();
  OnAllCloseWindowUI();
}

void WorldEffectUIManager::OnAllCloseWindowUI() {
  OnCloseVictoryWindowUI();
  OnCloseLoseWindowUI();
  OnCloseAllAlertWindowUI();
}

void WorldEffectUIManager::Show(WindowEnum window, std::string_view sound) {
  if (!sound.empty()) SoundManager::GetInstance().BattleEffectPlaySys.OnPlay(sound);
  WindowUIDic[window].SetActive(true);
  OnOpenUI();
}

void WorldEffectUIManager::Hide(WindowEnum window) {
  WindowUIDic[window].SetActive(false);
  OnCloseUI();
}

Routine WorldEffectUIManager::ShowWhenFree(Action show) {
  co_await Until([this] { return !Object().IsActiveSelf(); });
  show();
}

void WorldEffectUIManager::CloseAfter(RoutineHandle& slot, double seconds,
                                      void (WorldEffectUIManager::*close)()) {
  constexpr double kUsual = 2;
  RestartRoutine(slot, CallAfter(seconds > 0 ? seconds : kUsual, {this, close}), this);
}

// --- How a fight ended

void WorldEffectUIManager::OnOpenVictoryWindowUI(double remainTime, double later) {
  CloseAfter(victory_, remainTime, &WorldEffectUIManager::OnCloseVictoryWindowUI);
  if (later <= 0) return ShowVictory();
  RestartRoutine(victoryWord_, CallAfter(later, {this, &WorldEffectUIManager::ShowVictory}), this);
}

void WorldEffectUIManager::ShowVictory() {
  Show(WindowEnum::Window_Victory, "Sound_Victory");
  confetti_->Play();
}

void WorldEffectUIManager::OnCloseVictoryWindowUI() {
  victoryWord_.Stop();
  confetti_->Stop();
  Hide(WindowEnum::Window_Victory);
}

bool WorldEffectUIManager::IsVictoryShown() {
  return WindowUIDic[WindowEnum::Window_Victory].IsActive();
}

void WorldEffectUIManager::OnOpenLoseWindowUI(double remainTime) {
  Show(WindowEnum::Window_Lose, "Sound_Player_Die");
  CloseAfter(lose_, remainTime, &WorldEffectUIManager::OnCloseLoseWindowUI);
}

void WorldEffectUIManager::OnCloseLoseWindowUI() {
  Hide(WindowEnum::Window_Lose);
}

// --- Notices

void WorldEffectUIManager::OnOpenAllAlertWindowUI(std::string_view noticeText, double remainTime) {
  RestartRoutine(alert_, ShowWhenFree([this, text = std::string(noticeText), remainTime] {
                   TextUIDic[TextEnum::Set_Win_Alert_Notice].Set(text);
                   Show(WindowEnum::Window_Alert, "Sound_Other_Player_Join");
                   CloseAfter(alertEnd_, remainTime, &WorldEffectUIManager::OnCloseAllAlertWindowUI);
                 }),
                 this);
}

void WorldEffectUIManager::OnCloseAllAlertWindowUI() {
  alert_.Stop();
  Hide(WindowEnum::Window_Alert);
}

}  // namespace Tessera
