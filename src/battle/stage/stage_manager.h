// The time limit of the stage being played.
#pragma once

#include "battle/stage/stage_timers.h"
#include "core/managers/singleton.h"

namespace Tessera {

class StageManager : public Singleton<StageManager> {
 public:
  StageTimerSystem TimerSys;
};

}  // namespace Tessera
