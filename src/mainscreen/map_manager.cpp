#include "mainscreen/map_manager.h"

namespace Tessera {

void MapManager::OnInit() { IsDone = true; }

}  // namespace Tessera
