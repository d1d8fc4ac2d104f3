// The banner that announces a newly unlocked feature.
#pragma once

#include <deque>
#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class OpenNoticeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "OpenNoticeUI";
  WIDGETS(TextEnum, Set_Notice)

  void OnInit();
  // Several names are shown one after the other.
  void OnOpenUI(std::string_view name);
  void OnCloseUI() { SetActive(false); }

 private:
  Routine ShowQueue();

  std::deque<std::string> queue_;
  RoutineHandle showHandle_;
};

}  // namespace Tessera
