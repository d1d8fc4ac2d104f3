// The back key: closes what was opened last, and offers to leave the game when nothing is open on the main
// stage.
#pragma once

#include "engine/component.h"

namespace Tessera {

class UpdateAndroidBackKeyCheckSystem : public Component {
 public:
  void OnUpdate(double seconds) override;
};

}  // namespace Tessera
