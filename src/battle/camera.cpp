#include "battle/camera.h"

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"

namespace Tessera {

void CameraSystem::OnDefaultSetTargetToPlayer() {
  constexpr double kBlendSeconds = 1;
  GameWorldView().Follow(WorldManager::GetInstance().PlayerEnt->Object(), kBlendSeconds);
}

}  // namespace Tessera
