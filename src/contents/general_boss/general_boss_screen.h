// The screen of the boss of the month: the player's record, the next step and its reward.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class GeneralBossUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentGeneralBossUI";
  WIDGETS(ButtonEnum, Button_Challenge, Button_Reward_Claim, Button_Close, Button_Guide)
  WIDGETS(TextEnum, Set_Lang_Content_General_Boss_UI_Title, Set_Player_Nickname,
          Set_Lang_Content_General_Boss_Power, Set_Lang_Content_General_Boss_Power_Description,
          Set_Lang_Content_General_Boss_Best_Damage, Set_Best_Record,
          Set_Lang_Content_General_Boss_UI_Button_Challenge, Set_Lang_Content_General_Boss_Next_Damage,
          Set_Next_Step, Set_Next_Goal_Record, Set_Next_Reward_Amount)
  WIDGETS(ImageEnum, Set_Player_Class, Set_Next_Reward_Icon, Set_Next_Slider)
  WIDGETS(WindowEnum, Window_Safe)
  WIDGETS(GetObjectEnum, Get_Avatar)

  void OnInit();
  // If the boss is still locked, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnRefreshUI();
  void OnNewDay() { OnRefreshUI(); }

 private:
  void OnRewardClaimButtonClick();
};

}  // namespace Tessera
