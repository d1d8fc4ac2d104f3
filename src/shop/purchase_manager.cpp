#include "shop/purchase_manager.h"

namespace Tessera {

void PurchaseManager::OnInit() {
  IsDone = true;
}

bool PurchaseCheckSystem::IsLimitOver(std::string_view) const {
  return false;
}

}  // namespace Tessera
