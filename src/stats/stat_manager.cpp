#include "stats/stat_manager.h"

namespace Tessera {

void StatManager::OnInit() { IsDone = true; }

}  // namespace Tessera
