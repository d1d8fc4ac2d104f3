// The quests of the first seven days. Each day unlocks ten more, and all stay open for a month. Every claimed
// reward counts towards the campaign's chests.
#pragma once

#include <optional>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_tables.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace QuestSevenDayStartSystem {
// Starts the campaign on the first call, and unlocks the quests of all days up to today.
void OnCheckSetDay();
}  // namespace QuestSevenDayStartSystem

namespace QuestSevenDayRecordSystem {
// Returns 1 to 7, or 0 before the start.
int GetCurrentPlayDay();
double GetEndDateTime();  // seconds left, negative once they have passed
int GetClearBonusPoint();
}  // namespace QuestSevenDayRecordSystem

namespace QuestSevenDayInfoSystem {
// These return an empty row if the table has none.
const SevenDayQuestInfo& GetSevenDayQuestInfo(std::string_view questKey);
const SevenDayQuestBonusInfo& GetSevenDayQuestBonusInfo(std::string_view bonusKey);
}  // namespace QuestSevenDayInfoSystem

namespace QuestSevenDayCheckSystem {
bool IsDayCome(int day);
// Also starts the campaign if it hasn't begun yet.
bool IsOverEndDay();
bool IsGoal(std::string_view questKey);
bool IsClaimedAndClear(std::string_view questKey);
bool IsHavePossibleClaim();
bool IsClaimedBonus(std::string_view bonusKey);
bool IsPossibleBonus(std::string_view bonusKey);
}  // namespace QuestSevenDayCheckSystem

namespace QuestSevenDayGoalSystem {
// Records a reached goal, which then stays reached even if the count falls again.
void OnCheckGoalAndSetClear(std::string_view questKey);
double GetCurrentCount(std::string_view questKey);
}  // namespace QuestSevenDayGoalSystem

// The counts of quests that ignore what happened before they opened.
namespace QuestSevenDayFromNowOnSystem {
double GetFromNowOnPlayCount(std::string_view questKey);
void OnCheckQuestTrackerSetCount(QuestConditionTargetEnum target, double amount, QuestAddType addType);
}  // namespace QuestSevenDayFromNowOnSystem

// Both give the player the reward and return it, or return nothing if there is none to claim.
namespace QuestSevenDayClaimSystem {
std::optional<ItemList> OnClaim(std::string_view questKey);
std::optional<ItemList> OnClaimBonus(std::string_view bonusKey);
}  // namespace QuestSevenDayClaimSystem

}  // namespace Tessera
