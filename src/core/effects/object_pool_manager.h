// The pools of units, drops, effects and interface lines that the game fills at its start.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ObjectPoolManager : public Singleton<ObjectPoolManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
