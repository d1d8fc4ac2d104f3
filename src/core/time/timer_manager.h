// The ticker that carries the game's slow, periodic work, and the clocks it moves.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class TimerManager : public Singleton<TimerManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
