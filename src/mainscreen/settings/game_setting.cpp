#include "mainscreen/settings/game_setting.h"

#include "account/app.h"
#include "account/push.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "account/signin/providers.h"
#include "account/title/title_news.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/web_page.h"
#include "core/sound/sound_manager.h"
#include "core/text/language_system.h"
#include "engine/canvas/irreversible.h"
#include "engine/resources.h"
#include "engine/run_data.h"
#include "events/attendance/rotation_attendance.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/recommend/recommend_screen.h"
#include "events/recommend/recommend_table.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/settings/screen_options.h"
#include "social/mail/coupons.h"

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

struct Link {
  ButtonEnum button;
  LoginEnum provider;
  bool isApple;  // if true, offered only in the App Store; otherwise only in other markets
};

constexpr Link kLinks[] = {
    {ButtonEnum::Button_Google_Connect, LoginEnum::GooglePlayService, false},
    {ButtonEnum::Button_Facebook_Connect, LoginEnum::Facebook, false},
    {ButtonEnum::Button_Apple_Connect, LoginEnum::Apple, true},
    {ButtonEnum::Button_Game_Center_Connect, LoginEnum::GameCenter, true},
};

bool IsAppStore() {
  return DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
}

// Saves and quits the game. The next start uses the new language.
void ChangeLanguage(std::string_view language) {
  LanguageSystem::OnSetSaveLanguage(language);
  ServerManager::GetInstance().UserLanguageSetSys.OnSetOtherLanguage(language);
  RunData<AppSystem>().OnGameSaveAndQuit();
}

void OfferPage(const std::string& text, std::string_view acceptKey, std::string_view addressKey) {
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"), text, [addressKey] { OpenWebPage(addressKey); },
      GetWord::Key(acceptKey));
}

void OfferHelp() {
  OfferPage(GetWord::Key("Lang_Game_Setting_UI_CS", {UserCsIdMakeSystem::GetPlayfabCsId()}),
            "Lang_Game_Setting_UI_Button_CS_Go_Button", "URL_CS_Mail");
}

void OfferAccountRemoval() {
  OfferPage(GetWord::Key("Lang_Game_Setting_UI_Notice_Account_Remove"),
            "Lang_Game_Setting_UI_Button_Account_Delete_Accept", "URL_Apple_Account_Delete");
}

void OpenAttendance() {
  if (!RotationAttendanceCheckSystem::IsPlayingEvent())
    return Alert::FlowNotice::Key("Lang_Game_Setting_UI_Not_Attendance");
  Screen<RotationAttendanceUIManager>().OnForceOpenUI();
}

void SwitchPush() {
  PushSystem::IsPushAgree() ? PushSystem::OnPushDisagree() : PushSystem::OnPushAgree();
}
void SwitchDamage() {
  GameSettingScreenSystem::OnSetShowDamage(!RunData<GetDataRealTime>().IsShowDamage);
}
void SwitchItemLog() {
  GameSettingScreenSystem::OnSetShowGetItemLog(!RunData<GetDataRealTime>().IsShowGetItemLog);
  if (RunData<GetDataRealTime>().IsShowGetItemLog)
    Alert::FlowNotice::Key("Lang_Game_Setting_UI_Alert_Show_Item_Get_log");
}

constexpr std::pair<ButtonEnum, void (*)()> kButtonActions[] = {
    {ButtonEnum::Button_Power_Save, [] { Screen<PowerSaveModeUIManager>().OnOpenUI(); }},
    {ButtonEnum::Button_Attendance, OpenAttendance},
    {ButtonEnum::Button_News, [] { Screen<NewsPopupUIManager>().OnOpenUI(); }},
    {ButtonEnum::Button_CS, OfferHelp},
    {ButtonEnum::Button_Game_Recommend, Opens<GameRecommendUIManager>},
    {ButtonEnum::Button_Term, [] { OpenWebPage("URL_Cs_Term"); }},
    {ButtonEnum::Button_Private_Policy, [] { OpenWebPage("URL_Private_Term"); }},
    {ButtonEnum::Button_Account_Remove, OfferAccountRemoval},
    {ButtonEnum::Button_Server_Save, [] { RunData<AppSystem>().OnServerSaveAndQuit(); }},
    {ButtonEnum::Button_Client_Save, [] { RunData<AppSystem>().OnGameSaveAndQuit(); }},
};

constexpr std::pair<ButtonEnum, void (*)()> kChoices[] = {
    {ButtonEnum::Button_Push_Agree, SwitchPush},
    {ButtonEnum::Button_Screen_Damage, SwitchDamage},
    {ButtonEnum::Button_Screen_Get_Item, SwitchItemLog},
};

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
  bind(ButtonEnum::Button_Use_Coupon, {this, &GameSettingUIManager::OnUseCoupon});
  bind(ButtonEnum::Button_Language, {this, &GameSettingUIManager::OnOpenWindowLanguageUI});
  bind(ButtonEnum::Back_Window_Language_Close, {this, &GameSettingUIManager::OnCloseWindowLanguageUI});
  bind(ButtonEnum::Button_Account_Connect, {this, &GameSettingUIManager::OnOpenWindowAccountUI});
  bind(ButtonEnum::Back_Window_Account_Close, {this, &GameSettingUIManager::OnCloseWindowAccountUI});
  for (const auto& [button, lead] : kButtonActions) bind(button, lead);
  for (const auto& [button, change] : kChoices)
    bind(button, [this, button = button, change = change] {
      change();
      ButtonUIDic[button].MarkActionChanged();
      ShowChoices();
    });
  for (const auto& [button, language] : kLanguages) {
    bind(button, [this, language = language] { OnSetLanguage(language); });
    // May appear where the player has just tapped, and the notice that follows has no button to refuse.
    ButtonUIDic[button].Object().Add<Irreversible>();
  }
  for (const Link& link : kLinks)
    bind(link.button, [&link] { UserGuestAccountConnectSystem::OnAccountConnectProcess(link.provider); });

  BindSlider(GetObjectEnum::Get_BGM_Slider, AudioMixerEnum::BGMVolume);
  BindSlider(GetObjectEnum::Get_SFX_Slider, AudioMixerEnum::SFXVolume);
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Language_Title].Set(GetWord::Key("Lang_Game_Setting_UI_Button_Language"));
  TextUIDic[TextEnum::Set_Account_Title].Set(GetWord::Key("Lang_Game_Setting_UI_Button_Account_Connect"));
}

void GameSettingUIManager::OnOpenUI() {
  if (IsOpenUI()) return;
  ShowSlider(GetObjectEnum::Get_BGM_Slider, AudioMixerEnum::BGMVolume);
  ShowSlider(GetObjectEnum::Get_SFX_Slider, AudioMixerEnum::SFXVolume);
  ShowChoices();
  // The App Store requires a switch for push messages, and forbids coupons.
  GetObjectUIDic[GetObjectEnum::Get_Push_Panel].SetActive(IsAppStore());
  GetObjectUIDic[GetObjectEnum::Get_Coupon_Panel].SetActive(!IsAppStore());
  ButtonUIDic[ButtonEnum::Button_Term].SetActive(RunData<GetDataRealTime>().LanguageUse == "Korean");
  GetObjectUIDic[GetObjectEnum::Get_Recommend_Panel].SetActive(
      !GameRecommendSTO::GetInstance().GameRecommendInfoDic.empty());
  ShowScreen(*this);
}

void GameSettingUIManager::OnCloseUI() {
  OnCloseWindowLanguageUI();
  OnCloseWindowAccountUI();
  if (auto* input = GetObjectUIDic[GetObjectEnum::Get_Input_Text].Get<InputField>()) input->Set("");
  HideScreen(*this);
}

// --- Sound and screen

void GameSettingUIManager::BindSlider(GetObjectEnum slider, AudioMixerEnum level) {
  auto* knob = GetObjectUIDic[slider].Get<Slider>();
  if (!knob) return;
  knob->OnChange.Add([level](double value) {
    // The fight is quieter behind windows, but here the player must hear how loud it will be.
    SoundManager::GetInstance().VolumeSys.SetBelowWindow(false);
    SoundManager::GetInstance().PlaySys.OnSetVolume(level,
                                                    SoundVolumeSystem::GetSliderVolumeToMixerVolume(value));
  });
  // Saves the volume once, not at every step of the slider.
  knob->OnRelease.Add([level, knob] {
    PlayerPrefsSystem::OnSetSoundVolume(level,
                                        SoundVolumeSystem::GetSliderVolumeToMixerVolume(knob->Value()));
    // Applies the new volume again, in case a stage that began meanwhile has restored the old one.
    SoundManager::GetInstance().VolumeSys.Fade(0);
  });
}

void GameSettingUIManager::ShowSlider(GetObjectEnum slider, AudioMixerEnum level) {
  if (auto* knob = GetObjectUIDic[slider].Get<Slider>())
    knob->Set(SoundVolumeSystem::GetMixerVolumeToSliderVolume(PlayerPrefsSystem::OnGetSoundVolume(level)));
}

void GameSettingUIManager::ShowChoices() {
  GetObjectUIDic[GetObjectEnum::Get_Push_Agree].SetActive(PushSystem::IsPushAgree());
  GetObjectUIDic[GetObjectEnum::Get_Screen_Damage].SetActive(RunData<GetDataRealTime>().IsShowDamage);
  GetObjectUIDic[GetObjectEnum::Get_Screen_Get_Item].SetActive(RunData<GetDataRealTime>().IsShowGetItemLog);
  ButtonUIDic[ButtonEnum::Button_Account_Connect].SetActive(RunData<GetDataRealTime>().IsGuestUser);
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

// --- Account and coupons

void GameSettingUIManager::OnOpenWindowAccountUI() {
  for (const Link& link : kLinks)
    ButtonUIDic[link.button].SetActive(RunData<GetDataRealTime>().IsGuestUser &&
                                       link.isApple == IsAppStore());
  account_.Open(WindowUIDic[WindowEnum::Window_Account],
                {this, &GameSettingUIManager::OnCloseWindowAccountUI});
}

void GameSettingUIManager::OnUseCoupon() {
  const auto* input = GetObjectUIDic[GetObjectEnum::Get_Input_Text].Get<InputField>();
  if (!input || IsBlank(input->Get())) return;
  const std::string& code = input->Get();
  SingleCouponSystem::IsSingleCoupon(code) ? SingleCouponSystem::OnUseCoupon(code)
                                           : PlayfabCouponSystem::OnUseCoupon(code);
}

}  // namespace Tessera
