// Two screens of the start: the sign-in and the terms.
#pragma once

#include "account/signin/sign_in.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

// Offers the sign-in providers for the app store that the game is from (DataManager::CurrentMarket).
// StartScene creates this screen if the player has to choose a provider, and destroys it after the login.
class LoginUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "LoginUI";
  WIDGETS(ButtonEnum, Google_Login_Button, Apple_Login_Button, Facebook_Login_Button,
          Game_Center_Login_Button, Guest_Login_Button)
  WIDGETS(TextEnum, Set_Lang_Login_UI_Choice)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  // Makes the buttons active again after a failed or cancelled sign-in.
  void OnLoginCancel();

 private:
  void SetPlatformShowButton();
  void OnLoginButtonClick(LoginEnum type);
};

// Asks players who read Korean to accept the terms, once per device. The start waits for
// DataManager::IsDoneTermsAgree.
class TermsAgreeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "TermsAgreeUI";
  WIDGETS(TextEnum, Set_Title, Set_Use_Agree, Set_Use_View_Link, Set_Private_Agree, Set_Private_View_Link,
          Set_Push_Agree, Set_Accept_Button)
  WIDGETS(ImageEnum, Set_Checkmark_Use, Set_Checkmark_Private, Set_Checkmark_Push)
  WIDGETS(ButtonEnum, Use_Agree_Button, Use_Term_Show_Button, Private_Agree_Button, Private_Temr_Show_Button,
          Push_Agree_Button, Accept_Button)

  void OnInit() {}
  void OnOpenUI();
  void OnCloseUI();

 private:
  void ShowCheckmarks();
  void OnAcceptButtonClick();

  bool isUseCheckOn_ = false, isPrivateCheckOn_ = false, isPushUseOn_ = true;
};

namespace UserTermSystem {
bool IsTermsAgree();
}  // namespace UserTermSystem

}  // namespace Tessera
