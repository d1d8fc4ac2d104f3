#include "events/event_manager.h"

namespace Tessera {

void EventManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
