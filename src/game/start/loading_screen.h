// The title with its name and gauge, which stays up from the window's first picture to the play scene.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class LoadingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "LoadingUI";
  WIDGETS(TextEnum, Set_Loading_Count, Set_Copyright, Set_Patch_Step, Set_Version)
  WIDGETS(ImageEnum, Set_Loading_Gauge)

  void OnInit();
  void OnOpenUI();
  // The number jumps to the share done (0 to 1), the gauge follows within a second.
  void OnSetGaugeAmountFill(double fillAmount);
  // What is being done, by its language key.
  void OnSetGaugeText(std::string_view langKey);
  void OnSetVersion();
};

// The game's name in the script of the language in use, as soon as that is known. Stands on the title's
// object.
class MainUISettingComponent : public UIBase {
 public:
  WIDGETS(ImageEnum, Set_logo_Image_Korean, Set_logo_Image_Taiwan, Set_logo_Image_Japanese,
          Set_logo_Image_English)

  void OnStart() override;

 private:
  Routine ShowLogo();
};

}  // namespace Tessera
