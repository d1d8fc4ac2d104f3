// Covers an area that can't be opened right now, and answers taps with a notice. So far, the game doesn't use
// this cover.
#pragma once

#include "engine/canvas/ui_base.h"

namespace Tessera {

class HideInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "HideInventoryUI";
  WIDGETS(ButtonEnum, Button_Panel)

  void OnInit();
  void OnScreenButtonClick();
  void OnOpenUI() { SetActive(true); }
  void OnCloseUI() { SetActive(false); }
};

}  // namespace Tessera
