#include "shop/purchase_manager.h"

namespace Tessera {

void PurchaseManager::OnInit() { IsDone = true; }

}  // namespace Tessera
