#include "account/signin/login_screen.h"

#include "account/push.h"
#include "account/user_manager.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/web_page.h"
#include "core/text/get_word.h"

namespace Tessera {

// --- Signing in

namespace {

struct LoginButton {
  LoginUIManager::ButtonEnum button;
  LoginEnum type;
  bool isOnApple;
};
constexpr LoginButton kLoginButtons[] = {
    {LoginUIManager::ButtonEnum::Google_Login_Button, LoginEnum::GooglePlayService, false},
    {LoginUIManager::ButtonEnum::Facebook_Login_Button, LoginEnum::Facebook, false},
    {LoginUIManager::ButtonEnum::Apple_Login_Button, LoginEnum::Apple, true},
    {LoginUIManager::ButtonEnum::Game_Center_Login_Button, LoginEnum::GameCenter, true},
};

}  // namespace

void LoginUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const LoginButton& row : kLoginButtons)
    ButtonUIDic[row.button].OnClick.Add([this, type = row.type] { OnLoginButtonClick(type); });
  SetActive(false);
}

void LoginUIManager::OnOpenUI() {
  SetPlatformShowButton();
  SetActive(true);
}

void LoginUIManager::OnCloseUI() {
  SetActive(false);
}

void LoginUIManager::OnLoginCancel() {
  for (const LoginButton& row : kLoginButtons) ButtonUIDic[row.button].SetInteractable(true);
}

void LoginUIManager::SetPlatformShowButton() {
  const bool isApple = DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
  for (const LoginButton& row : kLoginButtons) ButtonUIDic[row.button].SetActive(row.isOnApple == isApple);
  // Guests sign in only automatically, on devices that have already played as a guest.
  ButtonUIDic[ButtonEnum::Guest_Login_Button].SetActive(false);
}

void LoginUIManager::OnLoginButtonClick(LoginEnum type) {
  // The windows of Apple and Game Center can be closed without an answer. So after a tap on either button,
  // the Apple button stays active for another try.
  const bool isOnApple = type == LoginEnum::Apple || type == LoginEnum::GameCenter;
  for (const LoginButton& row : kLoginButtons)
    ButtonUIDic[row.button].SetInteractable(isOnApple && row.type == LoginEnum::Apple);
  UserManager::GetInstance().loginProcessSys.OnLoginStart(type, false);
}

// --- Terms

void TermsAgreeUIManager::OnOpenUI() {
  constexpr std::pair<TextEnum, std::string_view> kTexts[] = {
      {TextEnum::Set_Title, "Lang_Terms_Agree_UI_Title"},
      {TextEnum::Set_Use_Agree, "Lang_Terms_Agree_UI_Use"},
      {TextEnum::Set_Use_View_Link, "Lang_Terms_Agree_UI_View"},
      {TextEnum::Set_Private_Agree, "Lang_Terms_Agree_UI_Private"},
      {TextEnum::Set_Private_View_Link, "Lang_Terms_Agree_UI_View"},
      {TextEnum::Set_Push_Agree, "Lang_Terms_Agree_UI_Push"},
      {TextEnum::Set_Accept_Button, "Lang_Terms_Agree_UI_Accept_Button"},
  };
  for (const auto& [text, key] : kTexts) TextUIDic[text].Set(GetWord::Key(key));

  const auto toggle = [this](ButtonEnum button, bool& isOn) {
    ButtonUIDic[button].OnClick.Add([this, button, &isOn] {
      isOn = !isOn;
      ButtonUIDic[button].MarkActionChanged();
      ShowCheckmarks();
    });
  };
  toggle(ButtonEnum::Use_Agree_Button, isUseCheckOn_);
  toggle(ButtonEnum::Private_Agree_Button, isPrivateCheckOn_);
  toggle(ButtonEnum::Push_Agree_Button, isPushUseOn_);
  const auto showPage = [this](ButtonEnum button, std::string_view addressKey) {
    ButtonUIDic[button].OnClick.Add([addressKey] { OpenWebPage(addressKey); });
  };
  showPage(ButtonEnum::Use_Term_Show_Button, "URL_Use_Term");
  showPage(ButtonEnum::Private_Temr_Show_Button, "URL_Private_Term");
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Add(Action(this, &TermsAgreeUIManager::OnAcceptButtonClick));

  ShowCheckmarks();
  SetActive(true);
}

void TermsAgreeUIManager::OnCloseUI() {
  SetActive(false);
}

void TermsAgreeUIManager::ShowCheckmarks() {
  ImageUIic[ImageEnum::Set_Checkmark_Use].SetActive(isUseCheckOn_);
  ImageUIic[ImageEnum::Set_Checkmark_Private].SetActive(isPrivateCheckOn_);
  ImageUIic[ImageEnum::Set_Checkmark_Push].SetActive(isPushUseOn_);
}

void TermsAgreeUIManager::OnAcceptButtonClick() {
  if (!isUseCheckOn_ || !isPrivateCheckOn_) return Alert::FlowNotice::Key("Lang_Terms_Agree_UI_None_Agree");
  PlayerPrefsSystem::OnSetTermsAgree();
  isPushUseOn_ ? PushSystem::OnPushAgree() : PushSystem::OnPushDisagree();
  DataManager::GetInstance().IsDoneTermsAgree = true;
  OnCloseUI();
}

bool UserTermSystem::IsTermsAgree() {
  return PlayerPrefsSystem::GetTermsAgreeIntBool();
}

}  // namespace Tessera
