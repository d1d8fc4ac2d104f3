#include "social/helper_manager.h"

namespace Tessera {

void HelperManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
