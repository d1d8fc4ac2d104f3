#include "battle/units/player_manager.h"

#include "battle/units/player_entity.h"
#include "engine/object_pool.h"
#include "engine/view/effect_renderer.h"
#include "skills/casts/thrown_skills.h"

namespace Tessera {

void PlayerManager::OnInit() {
  // ObjectPoolManager adds the templates of effects too, but only after it has created the first units, which
  // already need them for their slashes.
  EffectRenderer::AddTemplates();
  AddThrownTemplates();
  GamePools().AddTemplate("Player", PlayerEntity::Equip);
  GamePools().AddTemplate("WorldHPBarEntity", WorldHpBarEntity::Equip);
}

}  // namespace Tessera
