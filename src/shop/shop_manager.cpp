#include "shop/shop_manager.h"

namespace Tessera {

void ShopManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
