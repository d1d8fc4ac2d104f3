// Shows the top three of the stage ranking on a podium, for ten seconds or until the player continues. Then
// it sets IsDoneRankerShowWindow. The caller waits for this flag and closes the window:
//
//   Screen<RankerShowWindowUIManager>().OnOpenUI();
//   co_await Until([] { return DataManager::GetInstance().IsDoneRankerShowWindow; });
//   Screen<RankerShowWindowUIManager>().OnCloseUI();
//
// Nothing opens this window yet. It can be shown only once per run, because the flag is never reset.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class RankerShowWindowUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RankerShowWindowUI";
  WIDGETS(ButtonEnum, Button_Next)
  WIDGETS(TextEnum, Set_Player_Nickname_1, Set_Player_Nickname_2, Set_Player_Nickname_3,
          Set_Lang_Ranker_Show_Window_UI_Title, Set_Lang_Ranker_Show_Window_UI_Button_Next)
  WIDGETS(GetObjectEnum, Get_Player_1, Get_Player_2, Get_Player_3)

  void OnInit();
  // If the loaded stage ranking is empty, shows nothing and sets IsDoneRankerShowWindow at once.
  void OnOpenUI();
  void OnCloseUI();
  void OnNextButtonClick();

 private:
  Routine ContinueAfterTimeout();
};

}  // namespace Tessera
