// Abilities bought with gold and stat points.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class AbilityManager : public Singleton<AbilityManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
