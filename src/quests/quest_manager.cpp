#include "quests/quest_manager.h"

namespace Tessera {

void QuestManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
