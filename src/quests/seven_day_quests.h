// The seven-day quests. Each of the player's first seven days unlocks ten quests, and all stay open for a
// month. Chests open as the player claims the rewards of more quests.
#pragma once

#include <optional>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_tables.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace QuestSevenDayStartSystem {
// Starts the seven-day quests on the first call, and unlocks the quests of all days up to today.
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
// Also starts the seven-day quests if they haven't started yet.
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

// The counts of quests of type From_Now_On. Each count starts at 0 when its quest opens.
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
