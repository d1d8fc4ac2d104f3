#include "mainscreen/world_manager.h"

namespace Tessera {

void WorldManager::OnInit() { IsDone = true; }

}  // namespace Tessera
