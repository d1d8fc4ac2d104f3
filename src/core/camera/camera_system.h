// Points the view of the battle at the hero.
#pragma once

namespace Tessera {

struct CameraSystem {
  void OnDefaultSetTargetToPlayer();
};

}  // namespace Tessera
