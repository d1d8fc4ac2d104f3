// The screen with the game's news. It opens at the start, and the settings can open it again.
#pragma once

#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class NewsPopupTitleSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NewsPopupTitleSlotUI";
  WIDGETS(ButtonEnum, Button_Show)
  WIDGETS(TextEnum, Set_Title)

  int SlotNo = 0;
};

class NewsPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "NewsPopupUI";
  WIDGETS(ButtonEnum, BlackWall, Accept_Button)
  WIDGETS(TextEnum, Set_Heading, Set_Description, Set_Lang_News_Popup_UI_Title,
          Set_Lang_Default_UI_Enter_Button)
  WIDGETS(SlotContentEnum, Slot_Content_Title, Slot_Content_Body)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(GetObjectEnum, Get_Scroll, Get_Titles)

  void OnInit();
  // Stays closed when there is no news.
  void OnOpenUI();
  void OnCloseUI();
  void OnShowNewsBodyButtonClick(int slotNo);

  SlotList<NewsPopupTitleSlotUIEntity> NewsTabSlotList;

 private:
  Routine Open();

  RoutineHandle opening_;
};

}  // namespace Tessera
