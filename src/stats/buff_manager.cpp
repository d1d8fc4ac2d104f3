#include "stats/buff_manager.h"

namespace Tessera {

void BuffManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
