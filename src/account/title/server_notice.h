// The operator's live notices: a line of text that runs across the game at once, whatever the player does.
#pragma once

#include <string>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

namespace ServerNoticeSystem {
// Once a run, when play begins. Each change shows the notices anew; the last ones that could be read stay.
void OnStartListener();
}  // namespace ServerNoticeSystem

class ServerNoticeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ServerNoticeSlotUI";
  WIDGETS(TextEnum, Set_Notice)
  WIDGETS(ImageEnum, Set_Icon)
};

class ServerNoticeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ServerNoticeUI";
  WIDGETS(SlotContentEnum, Slot_Content_Notice)
  WIDGETS(WindowEnum, Window_Show)
  WIDGETS(GetObjectEnum, Get_Scroll_View)

  void OnInit() {}
  // Shows ServerNoticeContainer from the beginning.
  void OnOpenUI();
  void OnCloseUI();

  SlotList<ServerNoticeSlotUIEntity> NoticeSlotList;

 private:
  Routine Show();

  std::string myLanguage_;  // of the first showing
  RoutineHandle showHandle_;
};

}  // namespace Tessera
