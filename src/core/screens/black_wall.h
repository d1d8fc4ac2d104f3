// A black screen with a tip. Covers the beginning of play and the change from one stage to the next.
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
  // Fades in, stays for `delay` seconds, waits for pictures that are still loading, and fades out. A call
  // while the wall is visible restarts the sequence. With `isOnlyFight` the wall covers only the fight: the
  // controls around it stay visible and usable.
  void OnOpenFadeInOutBlackWallTween(double startSeconds, double delay, double endSeconds,
                                     bool isOnlyFight = false);
  // Shows no tip for `seconds`. Call this when another text appears in its place.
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
