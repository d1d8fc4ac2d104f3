#include "battle/monsters/monster_manager.h"

namespace Tessera {

void MonsterManager::OnInit() { IsDone = true; }

}  // namespace Tessera
