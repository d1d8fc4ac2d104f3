// Padlocks on buttons whose feature hasn't opened yet. Each names the stage that opens it and goes by itself;
// what the button opens refuses the tap:
//
//   Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Partner], "Partner");
//
// Around the fight only the next of all to open says so, and the others stand back:
//
//   Padlocks::AddInTurn(ButtonUIDic[ButtonEnum::Chat_Button], "Menu_Chat");
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class PadlockUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PadlockUI";
  WIDGETS(TextEnum, Set_Stage)
  WIDGETS(WindowEnum, Window_Plate)

  void OnRefreshUI();

  std::string OpenKey;  // blank for what is never locked
  bool isInTurn = false;
};

namespace Padlocks {
// A button that leads elsewhere each time it is shown gives its padlock another key.
PadlockUIEntity& Add(Button& button, std::string_view openKey = {});
void AddInTurn(Button& button, std::string_view openKey);
// Once the player's progress is known, and whenever it has grown.
void Refresh();
}  // namespace Padlocks

}  // namespace Tessera
