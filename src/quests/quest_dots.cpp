#include "quests/quest_dots.h"

#include "core/screens/ui_manager.h"
#include "quests/achievements.h"
#include "quests/alarm_manager.h"
#include "quests/daily_quests.h"
#include "quests/quest_list_screen.h"

namespace Tessera {

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

void ShowDotsOfWaitingQuests() {
  if (QuestDailyAllClaimSystem::CanClaim()) ShowQuestDots(NewIconObjectEnum::Quest_Daily_Tab);
  if (QuestAchieveAllClaimSystem::CanClaim()) ShowQuestDots(NewIconObjectEnum::Quest_Archive_Tab);
}

}  // namespace Tessera
