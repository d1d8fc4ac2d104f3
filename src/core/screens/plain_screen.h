// A screen that only opens and closes. Stands in the screen table until the screen has a behaviour of its
// own.
#pragma once

#include "core/screens/ui_manager.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class PlainScreen : public UIBase {
 public:
  void OnInit() {}
  void OnOpenUI() { ShowScreen(*this); }
  void OnCloseUI() { HideScreen(*this); }
};

}  // namespace Tessera
