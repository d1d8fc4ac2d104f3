// Padlocks on buttons whose feature hasn't opened yet. Each names the stage that opens it, answers the tap in
// the button's place and goes by itself:
//
//   Padlocks::Add(ButtonUIDic[ButtonEnum::Chat_Button], "Menu_Chat");
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class PadlockUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PadlockUI";
  WIDGETS(ButtonEnum, Button_Lock)
  WIDGETS(TextEnum, Set_Stage)

  void OnRefreshUI();

  std::string OpenKey;  // blank for what is never locked
};

namespace Padlocks {
// A button that leads elsewhere each time it is shown gives its padlock another key.
PadlockUIEntity& Add(Button& button, std::string_view openKey = {});
// Once the player's progress is known, and whenever it has grown.
void Refresh();
}  // namespace Padlocks

}  // namespace Tessera
