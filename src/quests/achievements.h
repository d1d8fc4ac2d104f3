// Goals that go on: each level of an achievement asks for one section more of what the player has ever done.
#pragma once

#include <optional>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_records.h"

namespace Tessera {

namespace QuestAchieveSystem {
int GetQuestLevel(std::string_view questKey);
double GetAchieveQuestCurrentCount(std::string_view questKey);
double GetAchieveQuestConditionCount(std::string_view questKey);
bool IsMaxLevel(std::string_view questKey);
// Whether a level's reward waits.
bool IsClearAchieveQuest(std::string_view questKey);
// What one level gave; nothing while none is reached.
std::optional<ItemList> OnClaimToLevelup(std::string_view questKey);
}  // namespace QuestAchieveSystem

namespace QuestAchieveAllClaimSystem {
// How many levels the count has reached already.
int GetClaimPossibleCount(std::string_view questKey);
// How many achievements gave something, each for all the levels reached.
int OnAllClaim();
}  // namespace QuestAchieveAllClaimSystem

namespace QuestAchieveGoalCheckSystem {
void OnCheckAchieveQuestClear(QuestConditionTargetEnum target);
void OnCheckAchieveQuestClearByKey(std::string_view questKey);
}  // namespace QuestAchieveGoalCheckSystem

}  // namespace Tessera
