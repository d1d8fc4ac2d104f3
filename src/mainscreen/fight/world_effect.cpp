#include "mainscreen/fight/world_effect.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"
#include "growth/classes/class_grades.h"

namespace Tessera {

namespace {

Routine CallAfter(double seconds, Action action) {
  co_await Seconds(seconds);
  action();
}

}  // namespace

void WorldEffectUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Class_Challenge_Close].OnClick.Add(
      {this, &WorldEffectUIManager::OnCloseClassCompleteWindowUI});
  SetKeyTexts(*this);
  SceneObject& confetti = SceneObject::Create("Confetti", &GetObjectUIDic[GetObjectEnum::Get_Effect_Victory]);
  confetti_ = &confetti.Add<EffectRenderer>("Victory_Confetti");
  confetti_->Stop();
  OnAllCloseWindowUI();
}

void WorldEffectUIManager::OnAllCloseWindowUI() {
  OnCloseVictoryWindowUI();
  OnCloseLoseWindowUI();
  OnCloseClassCompleteWindowUI();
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

void WorldEffectUIManager::CloseAfter(RoutineHandle& slot, double seconds,
                                      void (WorldEffectUIManager::*close)()) {
  constexpr double kUsual = 2;
  RestartRoutine(slot, CallAfter(seconds > 0 ? seconds : kUsual, {this, close}), this);
}

// --- Results of a fight

void WorldEffectUIManager::OnOpenVictoryWindowUI(double remainTime) {
  CloseAfter(victory_, remainTime, &WorldEffectUIManager::OnCloseVictoryWindowUI);
  Show(WindowEnum::Window_Victory, "Sound_Victory");
  confetti_->Play();
}

void WorldEffectUIManager::OnCloseVictoryWindowUI() {
  confetti_->Stop();
  Hide(WindowEnum::Window_Victory);
}

void WorldEffectUIManager::OnOpenLoseWindowUI(double remainTime) {
  Show(WindowEnum::Window_Lose, "Sound_Player_Die");
  CloseAfter(lose_, remainTime, &WorldEffectUIManager::OnCloseLoseWindowUI);
}

void WorldEffectUIManager::OnCloseLoseWindowUI() {
  Hide(WindowEnum::Window_Lose);
}

void WorldEffectUIManager::OnOpenClassCompleteWindowUI() {
  const int grade = GetData::PlayerTitleData()->ClassGradeLevel;
  ImageUIic[ImageEnum::Set_Class_Figure].Set("Class/Hero_" + std::to_string(grade));
  ImageUIic[ImageEnum::Set_Class_Emblem].Set("Class/Grade_" + std::to_string(grade));
  TextUIDic[TextEnum::Set_Win_Complete_Desc].Set(GetWord::Key(
      "Lang_Class_Challenge_UI_Win_Complete_Desc", {AbilityClassGradeSystem::GetCurrentClassName()}));
  if (const ClassGradeInfo* info = AbilityClassGradeSystem::GetClassInfo(grade))
    TextUIDic[TextEnum::Set_Class_Gain].Set(
        GetWord::Key("Lang_Ability_Inventory_UI_Class_Gain", {GetWord::Key(info->Description_Language_Key)}));
  Show(WindowEnum::Window_Class_Challenge_Complete, "Sound_Item_Success");
}

void WorldEffectUIManager::OnCloseClassCompleteWindowUI() {
  Hide(WindowEnum::Window_Class_Challenge_Complete);
}

// --- Notices

void WorldEffectUIManager::OnOpenAllAlertWindowUI(std::string_view noticeText, double remainTime) {
  TextUIDic[TextEnum::Set_Win_Alert_Notice].Set(noticeText);
  Show(WindowEnum::Window_Alert, "Sound_Other_Player_Join");
  CloseAfter(alert_, remainTime, &WorldEffectUIManager::OnCloseAllAlertWindowUI);
}

void WorldEffectUIManager::OnCloseAllAlertWindowUI() {
  Hide(WindowEnum::Window_Alert);
}

}  // namespace Tessera
