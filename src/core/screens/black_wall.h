// Covers the way into the game and the change from one stage to the next, with a tip to read.
#pragma once

#include <string>
#include <vector>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class BlackWallUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BlackWallUI";
  WIDGETS(TextEnum, Set_Tip)
  WIDGETS(WindowEnum, Window_Tip)

  void OnInit();
  // Fades in, stays for `delay` seconds and until the world behind it can be drawn, fades out and hides. A
  // call while the wall is up starts over behind it. `isOnlyFight`: what stands around the fight stays in
  // sight and in reach.
  void OnOpenFadeInOutBlackWallTween(double startSeconds, double delay, double endSeconds,
                                     bool isOnlyFight = false);
  // Somebody else has the word for so long.
  void OnShowNoTip(double seconds);
  void OnCloseUI() { SetActive(false); }

 private:
  void SetNewTip();
  Routine Fade(double startSeconds, double delay, double endSeconds);
  Routine HoldTip(double seconds);

  std::vector<std::string> tips_;
  RoutineHandle fadeHandle_, tipHandle_;
};

}  // namespace Tessera
