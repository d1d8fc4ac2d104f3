// Goals for players who have finished the guide's chain: a circle of quests, each of which may ask for more
// in every round. The circle ends when the next quest has no rounds left.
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
// circle has ended.
void OnStartGuideQuestDataSetting();
}  // namespace GuideQuestRepeatStartSystem

namespace QuestTrackerSystem {
void OnCheckGuideQuestRepeatByFromNowOnCount(QuestConditionTargetEnum target, double amount);
}  // namespace QuestTrackerSystem

}  // namespace Tessera
