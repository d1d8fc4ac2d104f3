// Sells the idle reward of some hours at once, a few times a day.
#pragma once

#include "battle/stage/stage_table.h"
#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

namespace StageQuickIdleRewardSystem {
bool IsDailyMax();
// Returns the amount and price of the next reward, or nullptr if there is none left today.
const StageQuickRewardInfo* GetNextQuickRewardInfo();
// Gives the idle reward of `minutes` and counts it towards the daily maximum. Returns false if it is empty:
// then it doesn't count.
bool OnStartQuickReward(int minutes);
void OnNewDay();
}  // namespace StageQuickIdleRewardSystem

// A button beside the fight, and the window that offers the reward.
class QuickIdleRewardUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "QuickIdleRewardUI";
  WIDGETS(ButtonEnum, Button_Play, BlackWall, Button_Close, Button_Use)
  WIDGETS(TextEnum, Set_Lang_Quick_Idle_Reward_UI_Button_Play, Set_Lang_Quick_Idle_Reward_UI_Title,
          Set_Description, Set_Remain_Count, Set_Lang_Quick_Idle_Reward_UI_Button_Close,
          Set_Lang_Quick_Idle_Reward_UI_Button_Use, Set_Need_Item_Amount)
  WIDGETS(ImageEnum, Set_Need_Item_Icon)
  WIDGETS(WindowEnum, Window_Main, Window_Use)

  void OnInit();
  // Does nothing if all of the day's rewards are taken or the feature is locked.
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenUseWinUI();
  void OnCloseUseWinUI() { window_.Close(); }

 private:
  Routine Use();

  ScreenWindow window_;
  RoutineHandle use_;
};

}  // namespace Tessera
