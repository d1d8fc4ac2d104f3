#include "items/item_manager.h"

namespace Tessera {

void ItemManager::OnInit() {
  isDone = true;
}

}  // namespace Tessera
