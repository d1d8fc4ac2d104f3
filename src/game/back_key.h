// Handles the back key. It closes the top window or, if none is open on the main stage, offers to quit the
// game.
#pragma once

#include "engine/component.h"

namespace Tessera {

class UpdateAndroidBackKeyCheckSystem : public Component {
 public:
  void OnUpdate(double seconds) override;
};

}  // namespace Tessera
