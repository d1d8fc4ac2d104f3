#include "stats/stat_manager.h"

#include "stats/stat_store.h"

namespace Tessera {

void StatManager::OnInit() {
  StatDataSystem::OnSetPlayerStatDic();
}

}  // namespace Tessera
