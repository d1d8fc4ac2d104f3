#include "mainscreen/camera.h"

#include "battle/units/player_entity.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "mainscreen/world_manager.h"

namespace Tessera {

void CameraSystem::OnDefaultSetTargetToPlayer() {
  constexpr double kBlendSeconds = 1;
  GameWorldView().Follow(WorldManager::GetInstance().PlayerEnt->Object(), kBlendSeconds);
}

}  // namespace Tessera
