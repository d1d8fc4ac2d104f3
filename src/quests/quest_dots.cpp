#include "quests/quest_dots.h"

#include "core/screens/ui_manager.h"
#include "quests/alarm_manager.h"
#include "quests/quest_screens.h"

namespace Tessera {

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

}  // namespace Tessera
