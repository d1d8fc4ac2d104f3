#include "battle/stage/stage_manager.h"

namespace Tessera {

void StageManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
