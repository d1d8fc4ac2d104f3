#include "quests/daily_quests.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "quests/quest_tracker.h"

namespace Tessera {

void ResetDailyQuests() {
  QuestData& quests = *GetData::PlayerQuestData();
  for (auto& [key, quest] : *quests.DailyQuestDic) quest.IsClear = quest.IsClaim = quest.IsAdClaim = false;
  quests.DailyFromNowOnDic->clear();
  quests.DailyBonusPoint = 0;
  quests.DailyBonusClaimDic.clear();
  QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QeustAddType::Current);
}

}  // namespace Tessera
