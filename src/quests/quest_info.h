// Looks up quests in the tables, and the player's counts. Unknown quests are reported and give an empty
// result.
#pragma once

#include <string>
#include <string_view>

#include "quests/quest_tables.h"

namespace Tessera {

namespace QuestDataInfoSystem {
std::string GetDailyQuestNameText(std::string_view questKey);
std::string GetAchieveQuestNameText(std::string_view questKey);
// These return nullptr if the table has no such row.
const QuestDailyInfo* GetDailyInfo(std::string_view questKey);
const QuestDailyBonusInfo* GetDailyBonusInfo(std::string_view bonusKey);
const QuestAchieveInfo* GetAchieveInfo(std::string_view questKey);
}  // namespace QuestDataInfoSystem

// The player's all-time totals, by quest target. Targets such as the level have their latest value instead.
namespace QuestAccumulateRecordSystem {
double GetAccumulateData(QuestConditionTargetEnum target);
}  // namespace QuestAccumulateRecordSystem

// Formats the number as the target requires: as the name of a stage, as minutes of play, or as it is.
std::string QuestNumberText(QuestConditionTargetEnum target, double number);
// Returns the quest's name, with the goal in place of {0}.
std::string QuestNameText(std::string_view nameKey, QuestConditionTargetEnum target, int goal);

}  // namespace Tessera
