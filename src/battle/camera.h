// The camera over the fight.
#pragma once

namespace Tessera::CameraSystem {

// It follows the hero from now on.
void OnDefaultSetTargetToPlayer();

}  // namespace Tessera::CameraSystem
