#include "growth/ability_manager.h"

namespace Tessera {

void AbilityManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
