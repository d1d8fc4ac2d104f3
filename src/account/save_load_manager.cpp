#include "account/save_load_manager.h"

namespace Tessera {

void SaveLoadManager::OnInit() { IsDone = true; }

}  // namespace Tessera
