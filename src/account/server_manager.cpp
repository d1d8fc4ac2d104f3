#include "account/server_manager.h"

namespace Tessera {

void ServerManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
