// The quests that lead a new player on, one after the other. Exactly one of them is current; its count moves
// with every report to the tracker, and the guide bar pays it and asks for the next.
#pragma once

#include <string>
#include <string_view>

#include "quests/guide/guide_tables.h"

namespace Tessera {

// What the current quests have counted since they began.
namespace GuideQuest::FromNowOnSystem {
double GetDataCount(std::string_view questKey);
void OnUpdateCount(std::string_view questKey, double amount);
void OnRemoveFromDic(std::string_view questKey);
}  // namespace GuideQuest::FromNowOnSystem

namespace GuideQuestInfoSystem {
// nullptr for a blank key; an unknown one is reported as well.
const GuideQuestInfo* GetGuideQuestInfo(std::string_view guideQuestKey);
}  // namespace GuideQuestInfoSystem

namespace GuideQuestDataSystem {
const std::string& GetCurrentGuideQuestKey();
double GetCurrentCount();
}  // namespace GuideQuestDataSystem

namespace GuideQuestCheckSystem {
// Whether the last quest of the chain has been paid.
bool IsGuideQuestEnd();
bool IsGuideQuestGoal();
}  // namespace GuideQuestCheckSystem

namespace GuideQuestStartSystem {
// Makes sure that a quest is current which isn't finished.
void OnStartGuideQuest();
}  // namespace GuideQuestStartSystem

namespace GuideQuestClearSystem {
// After the counts of a target have moved.
void OnCheckGuideQuestClearByType(QuestConditionTargetEnum targetType);
void OnSetGuideQuestClear();
}  // namespace GuideQuestClearSystem

namespace QuestTrackerSystem {
void OnCheckGuideQuestByFromNowOnCount(QuestConditionTargetEnum target, double amount);
}  // namespace QuestTrackerSystem

}  // namespace Tessera
