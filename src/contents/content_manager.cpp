#include "contents/content_manager.h"

namespace Tessera {

void ContentManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
