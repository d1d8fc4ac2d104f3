#include "quests/guide_quest_manager.h"

namespace Tessera {

void GuideQuestManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
