#include "core/time/timer_manager.h"

namespace Tessera {

void TimerManager::OnInit() { IsDone = true; }

}  // namespace Tessera
