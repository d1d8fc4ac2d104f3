#include "quests/quest_dots.h"

#include <algorithm>

#include "core/screens/ui_manager.h"
#include "quests/achievements.h"
#include "quests/alarm_manager.h"
#include "quests/daily_quests.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tables.h"

namespace Tessera {

namespace {

bool IsChestWaiting() {
  return std::ranges::any_of(QuestDailySTO::GetInstance().BonusDic, [](const auto& chest) {
    return QuestDailyBonusSystem::IsClear(chest.first) && !QuestDailyBonusSystem::IsClaimOrNew(chest.first);
  });
}

}  // namespace

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

void ShowDotsOfWaitingQuests() {
  const bool isDaily = QuestDailyAllClaimSystem::CanClaim() || IsChestWaiting();
  const bool isAchievement = QuestAchieveAllClaimSystem::CanClaim();
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnSet(NewIconObjectEnum::Quest_Daily_Tab, isDaily);
  dots.OnSet(NewIconObjectEnum::Quest_Archive_Tab, isAchievement);
  dots.OnSet(NewIconObjectEnum::MainIconQuest, isDaily || isAchievement);
}

}  // namespace Tessera
