// Padlocks on buttons of locked features. A padlock names the stage that unlocks the feature, and disappears
// once the player has reached it. It doesn't block taps: whatever the button opens has to refuse them
// (OpenCheckSystem::IsNotYetOpenAndNotice).
//
//   Padlocks::Add(ButtonUIDic[ButtonEnum::Tab_Button_Partner], "Partner");
//
// Use AddInTurn for the buttons around the fight. There, only the feature that opens next names its stage,
// and the buttons of later ones are pale:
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

  std::string OpenKey;  // empty if the button is never locked
  bool isInTurn = false;
};

namespace Padlocks {
// Returns the padlock. If the button later opens another feature, change the padlock's OpenKey.
PadlockUIEntity& Add(Button& button, std::string_view openKey = {});
void AddInTurn(Button& button, std::string_view openKey);
// Call once the player's progress is known, and whenever he reaches a new stage.
void Refresh();
}  // namespace Padlocks

}  // namespace Tessera
