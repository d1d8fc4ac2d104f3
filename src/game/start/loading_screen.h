// The title with its gauge, which stays up from the window's first picture to the play scene.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class LoadingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "LoadingUI";
  WIDGETS(TextEnum, Set_Loading_Count, Set_Copyright, Set_Patch_Step, Set_Version)
  WIDGETS(ImageEnum, Set_Loading_Gauge)
  WIDGETS(WindowEnum, Window_Progress)

  void OnInit();
  void OnOpenUI();
  // The number jumps to the share done (0 to 1), the gauge follows within a second.
  void OnSetGaugeAmountFill(double fillAmount);
  // Gone while nothing goes on before the player has answered.
  void OnShowProgress(bool isShown);
  // What is being done, by its language key.
  void OnSetGaugeText(std::string_view langKey);
  void OnSetVersion();
};

}  // namespace Tessera
