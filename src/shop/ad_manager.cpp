#include "shop/ad_manager.h"

namespace Tessera {

void AdManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
