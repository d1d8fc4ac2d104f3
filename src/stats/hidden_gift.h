// A gift that hops through the fight every five minutes, a few times a day. Who catches it sees what is in
// it, and gets that for an advertisement.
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
double GetRemainSeconds();  // until the next gift may come
void OnSetRewardClaim();
void OnSetRewardMiss();  // the next one takes as long, but the day still has as many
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
  // Only over the main stage, and gone with it: then nobody has missed it.
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenWindowPopupUI();
  void OnCloseWindowPopupUI() { popup_.Close(); }
  // The next gift then waits for the next stage.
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
