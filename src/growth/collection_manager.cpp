#include "growth/collection_manager.h"

namespace Tessera {

void CollectionManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
