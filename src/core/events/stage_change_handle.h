// Lets exactly one routine carry the course of the stage: each one ends the one before it.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class UpdateStageChangeHandleSystem {
 public:
  explicit UpdateStageChangeHandleSystem(RoutineHandle& handle) : handle_(handle) {}
  void OnStart(Routine routine) { RestartRoutine(handle_, std::move(routine)); }

 private:
  RoutineHandle& handle_;
};

}  // namespace Tessera
