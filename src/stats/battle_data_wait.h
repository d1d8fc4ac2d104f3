// Recomputes the battle data after changes to the player's stats. A change only sets a flag, which is checked
// every two seconds, so that many changes cost one computation.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class UpdateWaitBattleDataSystem {
 public:
  bool WaitStackBattleData = false;   // the battle data and the battle power are out of date
  bool WaitStackBattlePower = false;  // the label of the battle power is out of date

  void SetWaitBattleDataAndPower(bool isUpdate) { WaitStackBattleData = isUpdate; }
  void SetWaitBattlePower(bool isUpdate) { WaitStackBattlePower = isUpdate; }

  // Call once, when play begins.
  void OnStartWaitStack();

 private:
  Routine Watch();
  RoutineHandle watch_;
};

}  // namespace Tessera
