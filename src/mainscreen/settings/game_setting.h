// The player's own settings: how loud the game is, what it shows, and its language.
#pragma once

#include <string_view>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/sound/sound_player.h"

namespace Tessera {

class GameSettingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GameSettingUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Button_Screen_Damage, Button_Screen_Get_Item, Button_Language,
          Button_News, Button_Client_Save, Back_Window_Language_Close, Button_Lang_English,
          Button_Lang_Spanish, Button_Lang_Korean, Button_Lang_Japan, Button_Lang_China_Traditional,
          Button_Lang_China_Simplified)
  WIDGETS(TextEnum, Set_Lang_Game_Setting_UI_Title, Set_Lang_Game_Setting_UI_Sound_Panel_BGM,
          Set_Lang_Game_Setting_UI_Sound_Panel_SFX, Set_Lang_Game_Setting_UI_Screen_Damage,
          Set_Lang_Game_Setting_UI_Screen_Get_Item, Set_Lang_Game_Setting_UI_Button_Language,
          Set_Lang_Game_Setting_UI_Button_News, Set_Lang_Game_Setting_UI_Button_Client_Save,
          Set_Language_Title)
  WIDGETS(WindowEnum, Window_Language)
  WIDGETS(GetObjectEnum, Get_BGM_Slider, Get_SFX_Slider, Get_Screen_Damage, Get_Screen_Get_Item)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenWindowLanguageUI();
  void OnCloseWindowLanguageUI() { languages_.Close(); }
  // The settings have no window for the account, so nothing opens or closes.
  void OnOpenWindowAccountUI() {}
  void OnCloseWindowAccountUI() {}

 private:
  void BindSlider(GetObjectEnum slider, AudioMixerEnum level);
  void ShowSlider(GetObjectEnum slider, AudioMixerEnum level);
  void ShowScreenOptions();
  void OnSetLanguage(std::string_view language);

  ScreenWindow languages_;
};

}  // namespace Tessera
