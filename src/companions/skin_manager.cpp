#include "companions/skin_manager.h"

namespace Tessera {

void SkinManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
