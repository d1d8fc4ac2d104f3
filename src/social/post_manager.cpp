#include "social/post_manager.h"

namespace Tessera {

void PostManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
