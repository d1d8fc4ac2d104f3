// What the player's equipment has reached.
#pragma once

#include "core/managers/singleton.h"
#include "items/equipment.h"

namespace Tessera {

class EquipmentManager : public Singleton<EquipmentManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  EquipmentInventoryRecordSystem InventoryRecordSys;
  EquipmentInventoryCheckSystem InventoryCheckSys;
};

}  // namespace Tessera
