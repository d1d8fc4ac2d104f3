// The class tab of the hero screen. Its layout is a page of its own, which the screen makes once and shows
// while the tab is chosen: OnEnable and OnDisable tell when.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class AbilityClassTabUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityClassTabUI";

  void OnInit() {}
};

}  // namespace Tessera
