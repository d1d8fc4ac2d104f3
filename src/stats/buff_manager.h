// Where buffs that run for a while would begin. The game has neither these nor hidden gifts, so nothing
// starts.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

namespace BuffHiddenStartSystem {
inline void OnStartSpawnCountDown() {}
}  // namespace BuffHiddenStartSystem

class BuffManager : public Singleton<BuffManager> {
 public:
  void OnBuffEffectStart() {}
};

// What buffs and hidden gifts give only so often a day.
void ResetDailyBuffs();

}  // namespace Tessera
