// The screen on which the player chooses a name: free before he first plays, later for diamonds.
#pragma once

#include "engine/canvas/ui_base.h"

namespace Tessera {

class NicknameChangeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NicknameChangeUI";
  WIDGETS(ButtonEnum, Close_Button, Enter_Button)
  WIDGETS(TextEnum, Set_Current_Nickname, Set_Notice, Set_Lang_Nickname_Change_UI_Title,
          Set_Lang_Nickname_Change_UI_Placeholder, Set_Lang_Default_UI_Enter_Button)

  void OnInit();
  // With `isStart`, asks a new player for a nickname. The start of the game then waits for isSetComplete.
  void OnOpenUI(bool isStart);
  void OnCloseUI();

  InputField* NicknameInputField = nullptr;
  bool isSetComplete = false;
  bool isStartScene = false;

 private:
  void OnEnterButtonClick();
  void SetWaiting(bool isWaiting);
  void OnComplete(const std::string& name);
  void OnFail(int error);
};

}  // namespace Tessera
