// Buffs that run for a while.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Counts down to the next hidden gift.
class BuffHiddenStartSystem {
 public:
  void OnStartSpawnCountDown() {}
};

class BuffManager : public Singleton<BuffManager> {
 public:
  bool IsDone = false;

  void OnInit();
  // Lets the buffs that were running go on, when play begins.
  void OnBuffEffectStart() {}

  BuffHiddenStartSystem HiddenStartSys;
};

}  // namespace Tessera
