#include "items/item_box_manager.h"

namespace Tessera {

void ItemBoxManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
