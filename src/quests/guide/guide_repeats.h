// Goals for those who have finished the guide's chain: a circle of quests, each of which may ask for more
// with every round, until one of them is used up.
#pragma once

#include <string_view>

#include "quests/guide/guide_tables.h"

namespace Tessera {

namespace GuideQuestRepeatInfoSystem {
// nullptr for a key without a row.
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
// Makes sure that a quest is current whose reward isn't taken, as long as there is one.
void OnStartGuideQuestDataSetting();
}  // namespace GuideQuestRepeatStartSystem

namespace QuestTrackerSystem {
void OnCheckGuideQuestRepeatByFromNowOnCount(QuestConditionTargetEnum target, double amount);
}  // namespace QuestTrackerSystem

}  // namespace Tessera
