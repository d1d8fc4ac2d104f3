// Short-lived visual effects, played by key at a place or on a unit.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class EffectManager : public Singleton<EffectManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
