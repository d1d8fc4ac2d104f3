// What the quest tables and the player's records say about a quest. Unknown keys are reported and give an
// empty answer.
#pragma once

#include <string>
#include <string_view>

#include "quests/quest_tables.h"

namespace Tessera {

namespace QuestDataInfoSystem {
std::string GetDailyQuestNameText(std::string_view questKey);
std::string GetAchieveQuestNameText(std::string_view questKey);
// nullptr when the table lacks the row.
const QuestDailyInfo* GetDailyInfo(std::string_view questKey);
const QuestDailyBonusInfo* GetDailyBonusInfo(std::string_view bonusKey);
const QuestAchieveInfo* GetAchieveInfo(std::string_view questKey);
}  // namespace QuestDataInfoSystem

// What the player has ever done.
namespace QuestAccumulateRecordSystem {
double GetAccumulateData(QuestConditionTargetEnum target);
}  // namespace QuestAccumulateRecordSystem

// A stage as it is called, minutes of play, or the number itself.
std::string QuestNumberText(QuestConditionTargetEnum target, double number);
// A quest's name says its goal at {0}.
std::string QuestNameText(std::string_view nameKey, QuestConditionTargetEnum target, int goal);

}  // namespace Tessera
