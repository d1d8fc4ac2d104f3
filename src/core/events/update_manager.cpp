#include "core/events/update_manager.h"

namespace Tessera {

void UpdateManager::OnInit() {
  AndroidBackKeyCheckSys = Object().Add<UpdateAndroidBackKeyCheckSystem>();
}

}  // namespace Tessera
