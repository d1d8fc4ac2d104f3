#include "battle/units/player_manager.h"

#include "battle/units/player_entity.h"
#include "engine/object_pool.h"
#include "engine/view/effect_renderer.h"
#include "skills/casts/thrown_skills.h"

namespace Tessera {

void PlayerManager::OnInit() {
  EffectRenderer::AddTemplates();  // which units wear
  AddThrownTemplates();
  GamePools().AddTemplate("Player", PlayerEntity::Equip);
  GamePools().AddTemplate("WorldHPBarEntity", WorldHpBarEntity::Equip);
}

}  // namespace Tessera
