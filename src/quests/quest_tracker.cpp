#include "quests/quest_tracker.h"

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "quests/achievements.h"
#include "quests/daily_quests.h"
#include "quests/guide/guide_quests.h"
#include "quests/guide/guide_repeats.h"
#include "quests/quest_manager.h"
#include "quests/seven_day_quests.h"

namespace Tessera {

namespace QuestTrackerSystem {

static void OnCheckQuestAllCount(QuestConditionTargetEnum target, double amount, QuestAddType addType) {
  QuestAccumulateData* data = GetData::PlayerQuestData()->AccumulateDic->Find(EnumName(target));
  if (!data) return CustomLog::ErrorStop("GetAccumulateData > " + std::string(EnumName(target)));
  data->Count = amount + (addType == QuestAddType::Add ? data->Count : 0);
}

// If several daily quests have the same target, only the first one is updated.
static void OnCheckDailyQuestByFromNowOnCount(QuestConditionTargetEnum target, double amount,
                                              QuestAddType addType) {
  const auto* questKeys = QuestManager::GetInstance().dailyQuestKeyList.Find(target);
  if (!questKeys) return;
  const std::string& questKey = questKeys->front();
  addType == QuestAddType::Add ? Quest::FromNowOnSystem::OnAddCount(questKey, amount)
                               : Quest::FromNowOnSystem::OnUpdateCount(questKey, amount);
  QuestGoalCheckSystem::OnCheckDailyQuestClear(questKey);
}

}  // namespace QuestTrackerSystem

void QuestTracker::Set(QuestConditionTargetEnum target, double amount, QuestAddType addType) {
  QuestTrackerSystem::OnCheckQuestAllCount(target, amount, addType);
  QuestTrackerSystem::OnCheckDailyQuestByFromNowOnCount(target, amount, addType);
  QuestSevenDayFromNowOnSystem::OnCheckQuestTrackerSetCount(target, amount, addType);
  if (DataManager::GetInstance().IsGuideQuestEndAndRepeatStart)
    QuestTrackerSystem::OnCheckGuideQuestRepeatByFromNowOnCount(target, amount);
  else
    QuestTrackerSystem::OnCheckGuideQuestByFromNowOnCount(target, amount);
  QuestAchieveGoalCheckSystem::OnCheckAchieveQuestClear(target);
}

void QuestTracker::SetInTutorial(QuestConditionTargetEnum target) {
  if (DataManager::GetInstance().IsPlayTutorial) Set(target, 1, QuestAddType::Current);
}

}  // namespace Tessera
