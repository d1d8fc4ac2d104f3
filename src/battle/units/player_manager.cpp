#include "battle/units/player_manager.h"

namespace Tessera {

void PlayerManager::OnInit() { IsDone = true; }

}  // namespace Tessera
