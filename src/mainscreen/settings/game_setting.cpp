#include "mainscreen/settings/game_setting.h"

#include "account/app.h"
#include "account/server_manager.h"
#include "account/title/title_news.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "mainscreen/settings/screen_options.h"

namespace Tessera {

namespace {

using ButtonEnum = GameSettingUIManager::ButtonEnum;

constexpr std::pair<ButtonEnum, std::string_view> kLanguages[] = {
    {ButtonEnum::Button_Lang_English, "English"},
    {ButtonEnum::Button_Lang_Spanish, "Spanish"},
    {ButtonEnum::Button_Lang_Korean, "Korean"},
    {ButtonEnum::Button_Lang_Japan, "Japanese"},
    {ButtonEnum::Button_Lang_China_Traditional, "ChineseTraditional"},
    {ButtonEnum::Button_Lang_China_Simplified, "ChineseSimplified"},
};

// Nothing is lost by it: the game saves before it ends.
void ChangeLanguage(std::string_view language) {
  LanguageSystem::OnSetSaveLanguage(language);
  ServerManager::GetInstance().UserLanguageSetSys.OnSetOtherLanguage(language);
  RunData<AppSystem>().OnGameSaveAndQuit();
}

}  // namespace

void GameSettingUIManager::OnInit() {
  const auto bind = [this](ButtonEnum button, Action action) {
    ButtonUIDic[button].OnClick.Add([action = std::move(action)] {
      SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay();
      action();
    });
  };
  bind(ButtonEnum::BlackWall, {this, &GameSettingUIManager::OnCloseUI});
  bind(ButtonEnum::Close_Button, {this, &GameSettingUIManager::OnCloseUI});
  bind(ButtonEnum::Button_Language, {this, &GameSettingUIManager::OnOpenWindowLanguageUI});
  bind(ButtonEnum::Back_Window_Language_Close, {this, &GameSettingUIManager::OnCloseWindowLanguageUI});
  bind(ButtonEnum::Button_News, [] { Screen<NewsPopupUIManager>().OnOpenUI(); });
  bind(ButtonEnum::Button_Client_Save, [] { RunData<AppSystem>().OnGameSaveAndQuit(); });
  for (const auto& [button, language] : kLanguages)
    bind(button, [this, language = language] { OnSetLanguage(language); });

  bind(ButtonEnum::Button_Screen_Damage, [this] {
    GameSettingScreenSystem::OnSetShowDamage(!GetDataRealTime::IsShowDamage);
    ShowScreenOptions();
  });
  bind(ButtonEnum::Button_Screen_Get_Item, [this] {
    GameSettingScreenSystem::OnSetShowGetItemLog(!GetDataRealTime::IsShowGetItemLog);
    ShowScreenOptions();
  });
  BindSlider(GetObjectEnum::Get_BGM_Slider, AudioMixerEnum::BGMVolume);
  BindSlider(GetObjectEnum::Get_SFX_Slider, AudioMixerEnum::SFXVolume);
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Language_Title].Set(GetWord::Key("Lang_Game_Setting_UI_Button_Language"));
}

void GameSettingUIManager::OnOpenUI() {
  ShowSlider(GetObjectEnum::Get_BGM_Slider, AudioMixerEnum::BGMVolume);
  ShowSlider(GetObjectEnum::Get_SFX_Slider, AudioMixerEnum::SFXVolume);
  ShowScreenOptions();
  ShowScreen(*this);
}

void GameSettingUIManager::OnCloseUI() {
  OnCloseWindowLanguageUI();
  HideScreen(*this);
}

// --- Sound and screen

void GameSettingUIManager::BindSlider(GetObjectEnum slider, AudioMixerEnum level) {
  auto* knob = GetObjectUIDic[slider].Get<Slider>();
  if (!knob) return;
  knob->OnChange.Add([level](double value) {
    SoundManager::GetInstance().PlaySys.OnSetVolume(level,
                                                    SoundVolumeSystem::GetSliderVolumeToMixerVolume(value));
  });
  // Stored once, not with every step of the way.
  knob->OnRelease.Add([level, knob] {
    PlayerPrefsSystem::OnSetSoundVolume(level,
                                        SoundVolumeSystem::GetSliderVolumeToMixerVolume(knob->Value()));
  });
}

void GameSettingUIManager::ShowSlider(GetObjectEnum slider, AudioMixerEnum level) {
  if (auto* knob = GetObjectUIDic[slider].Get<Slider>())
    knob->Set(SoundVolumeSystem::GetMixerVolumeToSliderVolume(PlayerPrefsSystem::OnGetSoundVolume(level)));
}

void GameSettingUIManager::ShowScreenOptions() {
  GetObjectUIDic[GetObjectEnum::Get_Screen_Damage].SetActive(GetDataRealTime::IsShowDamage);
  GetObjectUIDic[GetObjectEnum::Get_Screen_Get_Item].SetActive(GetDataRealTime::IsShowGetItemLog);
}

// --- Language

void GameSettingUIManager::OnOpenWindowLanguageUI() {
  languages_.Open(WindowUIDic[WindowEnum::Window_Language],
                  {this, &GameSettingUIManager::OnCloseWindowLanguageUI});
}

void GameSettingUIManager::OnSetLanguage(std::string_view language) {
  Alert::NoticePopup::Open(
      GetWord::Key("Lang_Default_Notice"), GetWord::Key("Lang_Game_Setting_UI_Alert_Exchange_Language"),
      [language] { ChangeLanguage(language); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

}  // namespace Tessera
