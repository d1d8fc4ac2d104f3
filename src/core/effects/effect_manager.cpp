#include "core/effects/effect_manager.h"

namespace Tessera {

void EffectManager::OnInit() { IsDone = true; }

}  // namespace Tessera
