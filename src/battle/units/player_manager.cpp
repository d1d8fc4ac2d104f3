#include "battle/units/player_manager.h"

#include "battle/units/player_entity.h"
#include "engine/object_pool.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {

void PlayerManager::OnInit() {
  EffectRenderer::AddTemplates();  // which units wear
  GamePools().AddTemplate("Player", PlayerEntity::Equip);
  GamePools().AddTemplate("WorldHPBarEntity", WorldHpBarEntity::Equip);
}

}  // namespace Tessera
