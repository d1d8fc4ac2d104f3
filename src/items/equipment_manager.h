// What the player wears.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class EquipmentManager : public Singleton<EquipmentManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
