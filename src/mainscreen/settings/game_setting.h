// The settings: volume, display options and language. Also has the buttons for help, news, gifts, the account
// and quitting.
#pragma once

#include <string_view>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/sound/sound_player.h"

namespace Tessera {

class GameSettingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GameSettingUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Power_Save, Button_Attendance, Button_Use_Coupon,
          Button_Push_Agree, Button_Screen_Damage, Button_Screen_Get_Item, Button_CS, Button_Language,
          Button_Term, Button_Private_Policy, Button_Account_Remove, Button_Account_Connect, Button_News,
          Button_Server_Save, Button_Client_Save, Button_Game_Recommend, Back_Window_Language_Close,
          Button_Lang_English, Button_Lang_Spanish, Button_Lang_Korean, Button_Lang_Japan,
          Button_Lang_China_Traditional, Button_Lang_China_Simplified, Back_Window_Account_Close,
          Button_Google_Connect, Button_Apple_Connect, Button_Facebook_Connect, Button_Game_Center_Connect)
  WIDGETS(TextEnum, Set_Lang_Game_Setting_UI_Title, Set_Lang_Game_Setting_UI_Sound_Panel,
          Set_Lang_Game_Setting_UI_Screen_Panel, Set_Lang_Game_Setting_UI_Coupon_Panel,
          Set_Lang_Game_Setting_UI_Sound_Panel_BGM, Set_Lang_Game_Setting_UI_Sound_Panel_SFX,
          Set_Lang_Game_Setting_UI_Screen_Damage, Set_Lang_Game_Setting_UI_Screen_Get_Item,
          Set_Lang_Game_Setting_UI_Push_Panel, Set_Lang_Game_Setting_UI_Coupon_Placeholder,
          Set_Lang_Game_Setting_UI_Button_Power_Save, Set_Lang_Game_Setting_UI_Button_Attendance,
          Set_Lang_Game_Setting_UI_Button_Use_Coupon, Set_Lang_Game_Setting_UI_Button_CS,
          Set_Lang_Game_Setting_UI_Button_Language, Set_Lang_Game_Setting_UI_Button_Lang_English,
          Set_Lang_Game_Setting_UI_Button_Lang_Spanish, Set_Lang_Game_Setting_UI_Button_Lang_Korean,
          Set_Lang_Game_Setting_UI_Button_Lang_Japan, Set_Lang_Game_Setting_UI_Button_Lang_China_TW,
          Set_Lang_Game_Setting_UI_Button_Lang_China_CN, Set_Lang_Game_Setting_UI_Button_Term,
          Set_Lang_Game_Setting_UI_Button_Private_Policy, Set_Lang_Game_Setting_UI_Button_Account_Remove,
          Set_Lang_Game_Setting_UI_Button_Account_Connect, Set_Lang_Game_Setting_UI_Button_News,
          Set_Lang_Game_Setting_UI_Button_Server_Save, Set_Lang_Game_Setting_UI_Server_Save_Desc,
          Set_Lang_Game_Setting_UI_Button_Client_Save, Set_Lang_Game_Setting_UI_Win_Account_Notice,
          Set_Lang_Game_Setting_UI_Game_Recommend, Set_Language_Title, Set_Account_Title)
  WIDGETS(WindowEnum, Window_Language, Window_Account)
  WIDGETS(GetObjectEnum, Get_BGM_Slider, Get_SFX_Slider, Get_Coupon_Panel, Get_Input_Text, Get_Push_Panel,
          Get_Push_Agree, Get_Screen_Damage, Get_Screen_Get_Item, Get_Recommend_Panel)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  // Shows the current state of the switches.
  void ShowChoices();
  void OnOpenWindowLanguageUI();
  void OnCloseWindowLanguageUI() { languages_.Close(); }
  // The window in which a guest links the account to a sign-in provider.
  void OnOpenWindowAccountUI();
  void OnCloseWindowAccountUI() { account_.Close(); }

 private:
  void BindSlider(GetObjectEnum slider, AudioMixerEnum level);
  void ShowSlider(GetObjectEnum slider, AudioMixerEnum level);
  void OnSetLanguage(std::string_view language);
  void OnUseCoupon();

  ScreenWindow languages_, account_;
};

}  // namespace Tessera
