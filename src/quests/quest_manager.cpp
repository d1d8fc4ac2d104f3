#include "quests/quest_manager.h"

#include "quests/quest_tables.h"

namespace Tessera {

void QuestManager::SetSearchList() {
  const auto list = [](const auto& rows) {
    SearchList keys;
    for (const auto& [key, info] : rows) keys[info.Condition_Target_Type].push_back(key);
    return keys;
  };
  dailyQuestKeyList = list(QuestDailySTO::GetInstance().InfoDic);
  achieveQuestKeyList = list(QuestAchieveSTO::GetInstance().InfoDic);
}

}  // namespace Tessera
