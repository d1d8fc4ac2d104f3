#include "core/events/update_manager.h"

namespace Tessera {

void UpdateManager::OnInit() { isDone = true; }

}  // namespace Tessera
