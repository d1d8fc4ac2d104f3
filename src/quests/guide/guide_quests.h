// The chain of quests that guides new players. Only one quest is current at a time. Reports to QuestTracker
// raise its count. The guide bar gives its reward and then starts the next quest.
#pragma once

#include <string>
#include <string_view>

#include "quests/guide/guide_tables.h"

namespace Tessera {

// Counts since the start of the current quest. The repeating quests (guide_repeats.h) also use these counts.
namespace GuideQuest::FromNowOnSystem {
double GetDataCount(std::string_view questKey);
void OnUpdateCount(std::string_view questKey, double amount);
void OnRemoveFromDic(std::string_view questKey);
}  // namespace GuideQuest::FromNowOnSystem

namespace GuideQuestInfoSystem {
// Returns nullptr for an empty or unknown key, and reports an unknown one.
const GuideQuestInfo* GetGuideQuestInfo(std::string_view guideQuestKey);
}  // namespace GuideQuestInfoSystem

namespace GuideQuestDataSystem {
const std::string& GetCurrentGuideQuestKey();
double GetCurrentCount();
}  // namespace GuideQuestDataSystem

namespace GuideQuestCheckSystem {
// Whether the reward of the last quest in the chain has been claimed.
bool IsGuideQuestEnd();
bool IsGuideQuestGoal();
}  // namespace GuideQuestCheckSystem

namespace GuideQuestStartSystem {
// Selects the next quest if there is no current quest or its reward has been claimed.
void OnStartGuideQuest();
}  // namespace GuideQuestStartSystem

namespace GuideQuestClearSystem {
// If the current quest counts `targetType`, records whether its goal is reached. QuestTracker calls this
// after each change of the count.
void OnCheckGuideQuestClearByType(QuestConditionTargetEnum targetType);
void OnSetGuideQuestClear();
}  // namespace GuideQuestClearSystem

namespace QuestTrackerSystem {
void OnCheckGuideQuestByFromNowOnCount(QuestConditionTargetEnum target, double amount);
}  // namespace QuestTrackerSystem

}  // namespace Tessera
