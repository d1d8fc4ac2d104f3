// Whatever bears on the player's stats only raises a flag here; every two seconds the battle data are
// computed anew, once for all the changes in between.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class UpdateWaitBattleDataSystem {
 public:
  bool WaitStackBattleData = false;   // compute the battle data and the battle power anew
  bool WaitStackBattlePower = false;  // only the label of the battle power is stale

  void SetWaitBattleDataAndPower(bool isUpdate) { WaitStackBattleData = isUpdate; }
  void SetWaitBattlePower(bool isUpdate) { WaitStackBattlePower = isUpdate; }

  // Once, when the play begins.
  void OnStartWaitStack();

 private:
  Routine Watch();
  RoutineHandle watch_;
};

}  // namespace Tessera
