#include "core/events/stage_change_handle.h"

namespace Tessera {

void UpdateStageChangeHandleSystem::OnStart(Routine routine) {
  RestartRoutine(handle_, std::move(routine));
}

void UpdateStageChangeHandleSystem::OnStart(Routine routine, Action ifCancel) {
  if (handle_.IsRunning()) Guarded("stage stop", [&] { IfPrevCancel(); });
  IfPrevCancel = std::move(ifCancel);
  OnStart(std::move(routine));
}

}  // namespace Tessera
