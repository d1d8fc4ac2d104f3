#include "core/effects/object_pool_manager.h"

namespace Tessera {

void ObjectPoolManager::OnInit() { IsDone = true; }

}  // namespace Tessera
