#pragma once

namespace Tessera::CameraSystem {

// Makes the camera follow the hero.
void OnDefaultSetTargetToPlayer();

}  // namespace Tessera::CameraSystem
