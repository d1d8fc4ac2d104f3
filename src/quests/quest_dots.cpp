#include "quests/quest_dots.h"

#include <utility>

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
  ShowDotsOfQuestTabs(NewIconObjectEnum::None);
  AlarmManager::GetInstance().NewIconAreaSys.OnSet(
      NewIconObjectEnum::MainIconQuest,
      QuestDailyAllClaimSystem::CanClaim() || QuestAchieveAllClaimSystem::CanClaim());
}

void ShowDotsOfQuestTabs(NewIconObjectEnum openTab) {
  const std::pair<NewIconObjectEnum, bool (*)()> tabs[] = {
      {NewIconObjectEnum::Quest_Daily_Tab, QuestDailyAllClaimSystem::CanClaim},
      {NewIconObjectEnum::Quest_Archive_Tab, QuestAchieveAllClaimSystem::CanClaim}};
  for (const auto& [tab, isWaiting] : tabs)
    AlarmManager::GetInstance().NewIconAreaSys.OnSet(tab, tab != openTab && isWaiting());
}

}  // namespace Tessera
