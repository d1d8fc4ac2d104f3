#include "core/camera/camera_system.h"

namespace Tessera {

void CameraSystem::OnDefaultSetTargetToPlayer() {}

}  // namespace Tessera
