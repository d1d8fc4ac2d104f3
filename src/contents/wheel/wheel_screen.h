// The lucky wheel. A press of the button spends a point and turns the wheel. Then the prize appears in the
// middle. One of the ten sectors starts a duel with a rival instead.
#pragma once

#include <string_view>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "items/item_records.h"

namespace Tessera {

struct SpinRewardInfo;

class SpinKingBoardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SpinKingBoardSlotUI";
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(ImageEnum, Set_Icon)
};

class SpinKingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SpinKingUI";
  WIDGETS(ButtonEnum, Back_Wall, Button_Play, Button_Close, Button_Guide)
  WIDGETS(TextEnum, Set_Charge_Timer, Set_Current_Point, Set_Reward_Notice, Set_Won_Amount,
          Set_Lang_Spin_King_UI_Title, Set_Lang_Spin_King_UI_Button_Play)
  WIDGETS(ImageEnum, Set_Need_Item_Icon, Set_Won_Icon)
  WIDGETS(WindowEnum, Window_Main, Window_Reward)
  WIDGETS(GetObjectEnum, Get_Spin_Board, Get_Spin_Pointer, Get_Point_Slider, Get_Push_Button_Image, Get_Won)

  void OnInit();
  // If the wheel is still locked, shows a notice instead.
  void OnOpenUI();
  // Cancels a running turn: its point is spent, and nothing is won.
  void OnCloseUI();
  // Shows a notice that closes by itself after a few seconds.
  void OnOpenWindowReward(std::string_view notice);
  void OnCloseWindowReward();

  bool IsSpinPlay = false;  // whether a turn is running; the buttons then do nothing
  OrderedMap<std::string, SpinKingBoardSlotUIEntity*> SpinBoardSlotDic;

 private:
  void SetSpinBoardUI();
  void OnSpinPlayButtonClick();
  void OnStopAndCancelSpin();
  void SetSpinPlay(bool isPlaying);
  Routine Spin();
  Routine FollowPoints();
  void ShowWon(const SpinRewardInfo& sector, const ItemList& won);
  Routine CloseNoticeLater();

  RoutineHandle spin_, followPoints_, notice_;
  ScreenWindow reward_;
};

}  // namespace Tessera
