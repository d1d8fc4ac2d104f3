// The operator's live notices, which run across the screen as a line of text.
#pragma once

#include <string>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

namespace ServerNoticeSystem {
// Call once, when play begins. Whenever the notices change on the server, they are shown again. If the new
// notices can't be read, the previous ones are shown.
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
  // Shows the notices in ServerNoticeContainer, starting with the first. Does nothing if there are none, or
  // if the player's language is neither Korean nor English.
  void OnOpenUI();
  void OnCloseUI();

  SlotList<ServerNoticeSlotUIEntity> NoticeSlotList;

 private:
  Routine Show();

  std::string myLanguage_;  // the language in use when the first notices arrived
  RoutineHandle showHandle_;
};

}  // namespace Tessera
