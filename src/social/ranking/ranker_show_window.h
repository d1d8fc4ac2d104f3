// The first three of the stages on their steps, for ten seconds or until the player goes on. Whoever opens it
// waits and closes it:
//
//   Screen<RankerShowWindowUIManager>().OnOpenUI();
//   co_await Until([] { return DataManager::GetInstance().IsDoneRankerShowWindow; });
//   Screen<RankerShowWindowUIManager>().OnCloseUI();
//
// Nothing opens it yet.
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
  // Shows nobody and is done at once while the list of the stages is empty.
  void OnOpenUI();
  void OnCloseUI();
  void OnNextButtonClick();

 private:
  Routine GoOnByItself();
};

}  // namespace Tessera
