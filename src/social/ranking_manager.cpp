#include "social/ranking_manager.h"

namespace Tessera {

void RankingManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
