#include "quests/quest_dots.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/screens/ui_manager.h"
#include "quests/achievements.h"
#include "quests/alarm_manager.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tables.h"

namespace Tessera {

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

void ShowDotsOfWaitingQuests() {
  if (std::ranges::any_of(*GetData::PlayerQuestData()->DailyQuestDic,
                          [](const auto& quest) { return quest.second.IsClear && !quest.second.IsClaim; }))
    ShowQuestDots(NewIconObjectEnum::Quest_Daily_Tab);
  // Those of the table: one that an update took out can't be claimed any more.
  if (std::ranges::any_of(QuestAchieveSTO::GetInstance().InfoDic, [](const auto& quest) {
        return QuestAchieveSystem::IsClearAchieveQuest(quest.first);
      }))
    ShowQuestDots(NewIconObjectEnum::Quest_Archive_Tab);
}

}  // namespace Tessera
