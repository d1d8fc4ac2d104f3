// Achievements: goals with levels, measured by the player's lifetime counts. Each level requires
// Quest_Section more than the previous level.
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
// Whether a level's reward can be claimed.
bool IsClearAchieveQuest(std::string_view questKey);
// Claims one level. Returns its reward, or nothing if there is none to claim.
std::optional<ItemList> OnClaimToLevelup(std::string_view questKey);
}  // namespace QuestAchieveSystem

namespace QuestAchieveAllClaimSystem {
// Returns the number of reached levels that aren't claimed yet.
int GetClaimPossibleCount(std::string_view questKey);
// Claims all reached levels. Returns the number of achievements that gave a reward.
int OnAllClaim();
}  // namespace QuestAchieveAllClaimSystem

namespace QuestAchieveGoalCheckSystem {
void OnCheckAchieveQuestClear(QuestConditionTargetEnum target);
void OnCheckAchieveQuestClearByKey(std::string_view questKey);
}  // namespace QuestAchieveGoalCheckSystem

}  // namespace Tessera
