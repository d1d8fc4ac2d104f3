#include "items/equipment_manager.h"

namespace Tessera {

void EquipmentManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
