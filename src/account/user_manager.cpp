#include "account/user_manager.h"

namespace Tessera {

void UserManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
