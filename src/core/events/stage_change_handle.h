// Lets exactly one routine carry the course of the stage. The stage's stop action belongs to the stage, not
// to one of its routines: it runs when the next stage begins before the last routine of this one has ended.
#pragma once

#include "engine/action.h"
#include "engine/routine.h"

namespace Tessera {

class UpdateStageChangeHandleSystem {
 public:
  explicit UpdateStageChangeHandleSystem(RoutineHandle& handle) : handle_(handle) {}

  Action IfPrevCancel;  // the stop action of the stage in play

  // Goes over to another phase of the same stage.
  void OnStart(Routine routine);
  // Begins a stage; `ifCancel` is its stop action, or empty.
  void OnStart(Routine routine, Action ifCancel);

 private:
  RoutineHandle& handle_;
};

}  // namespace Tessera
