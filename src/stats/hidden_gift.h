// A gift that hops across the fight. A tap shows its contents. The player gets them for watching an
// advertisement, or at once with the advertisement pass. The next gift comes at least five minutes after the
// last was claimed or missed, until the daily limit of claims is reached.
#pragma once

#include <string>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

namespace BuffHiddenCheckSystem {
bool IsDailyLimitOver();
bool IsMainStagePlay();
}  // namespace BuffHiddenCheckSystem

namespace BuffHiddenRecordSystem {
double GetRemainSeconds();  // until the next gift may appear
void OnSetRewardClaim();
void OnSetRewardMiss();  // restarts the wait, but doesn't count towards the daily limit
}  // namespace BuffHiddenRecordSystem

namespace BuffHiddenRewardPickSystem {
std::string GetPickupPackKey();
}  // namespace BuffHiddenRewardPickSystem

namespace BuffHiddenStartSystem {
void OnStartSpawnCountDown();
}  // namespace BuffHiddenStartSystem

class BuffHiddenUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BuffHiddenUI";
  WIDGETS(ButtonEnum, Button_Get, Button_Cancel, Button_Accept)
  WIDGETS(TextEnum, Set_Lang_Buff_Hidden_UI_Title, Set_Lang_Buff_Hidden_UI_Desc, Set_Item_Amount,
          Set_Lang_Buff_Hidden_UI_Button_Cancel)
  WIDGETS(ImageEnum, Set_Item_Icon, Set_Gift)
  WIDGETS(WindowEnum, Window_Box, Window_Popup)

  void OnInit();
  // Does nothing outside the main stage. A gift that disappears with its stage doesn't count as missed.
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenWindowPopupUI();
  void OnCloseWindowPopupUI() { popup_.Close(); }
  // Closes the window and counts the gift as missed. Unlike Button_Cancel, doesn't start the countdown to the
  // next gift.
  void OnCloseWindowPopupUIByBackKey();

  std::string PickRewardPackKey;

 private:
  void OnStartMove();
  void Place(double share);
  void OnMiss();
  void OnAccept();

  ScreenWindow popup_;
};

}  // namespace Tessera
