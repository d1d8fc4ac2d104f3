#include "mainscreen/settings/power_save_mode.h"

#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/key_texts.h"
#include "core/screens/rolling_gauge.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "mainscreen/settings/game_setting.h"

namespace Tessera {

void PowerSaveModeSystem::OnPowerSaveMode() {
  RunData<GetDataRealTime>().IsPowerSaveMode = true;
}
void PowerSaveModeSystem::OnPowerSaveModeOff() {
  RunData<GetDataRealTime>().IsPowerSaveMode = false;
}

void PowerSaveModeUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Title].Set(GetWord::Key("Lang_Power_Save_Mode_UI_Title"));
  slider_ = GetObjectUIDic[GetObjectEnum::Get_Slider].Get<Slider>();
  if (!slider_) return;
  slider_->OnChange.Add({this, &PowerSaveModeUIManager::OnChangeSlider});
  slider_->OnRelease.Add({this, &PowerSaveModeUIManager::OnPointerUp});
}

void PowerSaveModeUIManager::OnOpenUI() {
  if (IsOpenUI()) return;
  PowerSaveModeSystem::OnPowerSaveMode();
  if (slider_) slider_->Set(0);
  SoundManager::GetInstance().PlaySys.OnAllSoundMute();
  RestartRoutine(timerHandle_, CountTime(), this);
  if (auto& settings = Screen<GameSettingUIManager>(); settings.IsOpenUI()) settings.OnCloseUI();
  SetActive(true);
  UIFXCameraSystem::OnDisableFxCamera();
}

Routine PowerSaveModeUIManager::CountTime() {
  for (int64_t seconds = 0;; ++seconds) {
    TextUIDic[TextEnum::Set_Timer].Set(TimeConverter::GetHMIBySeconds(double(seconds)));
    co_await Seconds(1);
  }
}

void PowerSaveModeUIManager::OnChangeSlider(double value) {
  constexpr double kEnd = .98;
  if (value > kEnd && IsOpenUI()) OnCloseUI();
}

void PowerSaveModeUIManager::OnPointerUp() {
  AnimateGauge(*slider_, 0, .5);
}

void PowerSaveModeUIManager::OnCloseUI() {
  timerHandle_.Stop();
  PowerSaveModeSystem::OnPowerSaveModeOff();
  SoundManager::GetInstance().PlaySys.OnAllSoundMuteCancel();
  SetActive(false);
  UIFXCameraSystem::OnEnableFxCamera();
}

}  // namespace Tessera
