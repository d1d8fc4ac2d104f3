#include "core/sound/sound_manager.h"

namespace Tessera {

void SoundManager::OnInit() { IsDone = true; }

}  // namespace Tessera
