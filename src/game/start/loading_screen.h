// The title screen with the game's logo and a loading gauge. It is visible until the play scene opens.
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
  // Shows the progress, from 0 to 1. The percentage changes at once, the gauge within a second.
  void OnSetGaugeAmountFill(double fillAmount);
  // Shows the current step of the start. `langKey` is the key of its text.
  void OnSetGaugeText(std::string_view langKey);
  void OnSetVersion();
};

// Shows the logo for the player's language as soon as the language is known. Belongs to the same object as
// LoadingUIManager.
class MainUISettingComponent : public UIBase {
 public:
  WIDGETS(ImageEnum, Set_logo_Image_Korean, Set_logo_Image_Taiwan, Set_logo_Image_Japanese,
          Set_logo_Image_English)

  void OnStart() override;

 private:
  Routine ShowLogo();
};

}  // namespace Tessera
