#include "quests/quest_dots.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/screens/ui_manager.h"
#include "quests/alarm_manager.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_records.h"

namespace Tessera {

void ShowQuestDots(NewIconObjectEnum tab) {
  const QuestListUIManager* list = FindScreen<QuestListUIManager>();
  if (!list || list->IsOpenUI()) return;
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  dots.OnShow(tab);
  dots.OnShow(NewIconObjectEnum::MainIconQuest);
}

void ShowDotsOfWaitingQuests() {
  const QuestData& quests = *GetData::PlayerQuestData();
  const auto waits = [](const auto& quest) { return quest.second.IsClear && !quest.second.IsClaim; };
  if (std::ranges::any_of(*quests.DailyQuestDic, waits)) ShowQuestDots(NewIconObjectEnum::Quest_Daily_Tab);
  if (std::ranges::any_of(*quests.AchieveQuestDic, waits))
    ShowQuestDots(NewIconObjectEnum::Quest_Archive_Tab);
}

}  // namespace Tessera
