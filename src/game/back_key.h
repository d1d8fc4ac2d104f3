// Handles the back key. It closes the top window. If no window is open, it offers to quit the game on the
// main stage, and only shows a notice in other stages.
#pragma once

#include "engine/component.h"

namespace Tessera {

class UpdateAndroidBackKeyCheckSystem : public Component {
 public:
  void OnUpdate(double seconds) override;
};

}  // namespace Tessera
