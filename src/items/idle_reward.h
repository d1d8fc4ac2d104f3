// Pays for the time since the game was last played, once, when play begins again.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class IdleRewardSystem {
 public:
  // Must come before the ticker, which moves the time of the last play.
  void OnStartCheck();
  void OnPay(int minutes);
  bool IsCheckComplete = false;

 private:
  Routine Check();

  RoutineHandle serverTimeCheckHandle_;
};

}  // namespace Tessera
