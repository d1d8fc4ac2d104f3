// Where buffs that run for a while would begin. The game has neither these nor hidden gifts, so nothing
// starts.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class BuffHiddenStartSystem {
 public:
  void OnStartSpawnCountDown() {}
};

class BuffManager : public Singleton<BuffManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
  void OnBuffEffectStart() {}

  BuffHiddenStartSystem HiddenStartSys;
};

}  // namespace Tessera
