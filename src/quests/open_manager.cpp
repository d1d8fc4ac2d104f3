#include "quests/open_manager.h"

namespace Tessera {

void OpenManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
