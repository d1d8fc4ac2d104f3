// Quests for players who have finished all guide quests. These quests repeat in a fixed order, and each may
// ask for more in every round. They end when the next quest has no rounds left.
#pragma once

#include <string_view>

#include "quests/guide/guide_tables.h"

namespace Tessera {

namespace GuideQuestRepeatInfoSystem {
// Returns nullptr if the table has no such row.
const GuideQuestRepeatInfo* GetRepeatQuestInfo(std::string_view questKey);
double GetQuestGoalCount(std::string_view questKey);
}  // namespace GuideQuestRepeatInfoSystem

namespace GuideQuestRepeatRecordSystem {
double GetCurrentPlayCount();
}  // namespace GuideQuestRepeatRecordSystem

namespace GuideQuestRepeatCheckSystem {
bool IsPlayQuestGoal();
}  // namespace GuideQuestRepeatCheckSystem

namespace GuideQuestRepeatStartSystem {
// If there is no current quest, or its reward has been claimed, selects the next one. Selects none if the
// next quest has no rounds left.
void OnStartGuideQuestDataSetting();
}  // namespace GuideQuestRepeatStartSystem

namespace QuestTrackerSystem {
void OnCheckGuideQuestRepeatByFromNowOnCount(QuestConditionTargetEnum target, double amount);
}  // namespace QuestTrackerSystem

}  // namespace Tessera
