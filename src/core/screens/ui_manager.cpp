#include "core/screens/ui_manager.h"

namespace Tessera {

void UIManager::OnInit() { IsDone = true; }

}  // namespace Tessera
