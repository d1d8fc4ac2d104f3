// The quests of the first seven days: each day opens ten more, all stay open for a month, and every reward
// taken counts towards the campaign's chests.
#pragma once

#include <optional>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_tables.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace QuestSevenDayStartSystem {
// Begins the campaign with the first call, and opens the quests of every day that has come.
void OnCheckSetDay();
}  // namespace QuestSevenDayStartSystem

namespace QuestSevenDayRecordSystem {
// 1 to 7; 0 before the start.
int GetCurrentPlayDay();
double GetEndDateTime();  // seconds left, negative once they have passed
int GetClearBonusPoint();
}  // namespace QuestSevenDayRecordSystem

namespace QuestSevenDayInfoSystem {
// An empty row when the table has none.
const SevenDayQuestInfo& GetSevenDayQuestInfo(std::string_view questKey);
const SevenDayQuestBonusInfo& GetSevenDayQuestBonusInfo(std::string_view bonusKey);
}  // namespace QuestSevenDayInfoSystem

namespace QuestSevenDayCheckSystem {
bool IsDayCome(int day);
// Begins the campaign with the first call.
bool IsOverEndDay();
bool IsGoal(std::string_view questKey);
bool IsClaimedAndClear(std::string_view questKey);
bool IsHavePossibleClaim();
bool IsClaimedBonus(std::string_view bonusKey);
bool IsPossibleBonus(std::string_view bonusKey);
}  // namespace QuestSevenDayCheckSystem

namespace QuestSevenDayGoalSystem {
// A goal once reached stays so, even if the count falls again.
void OnCheckGoalAndSetClear(std::string_view questKey);
double GetCurrentCount(std::string_view questKey);
}  // namespace QuestSevenDayGoalSystem

// Quests that count only from the day they opened.
namespace QuestSevenDayFromNowOnSystem {
double GetFromNowOnPlayCount(std::string_view questKey);
void OnCheckQuestTrackerSetCount(QuestConditionTargetEnum target, double amount, QuestAddType addType);
}  // namespace QuestSevenDayFromNowOnSystem

// What was given; nothing when nothing waits.
namespace QuestSevenDayClaimSystem {
std::optional<ItemList> OnClaim(std::string_view questKey);
std::optional<ItemList> OnClaimBonus(std::string_view bonusKey);
}  // namespace QuestSevenDayClaimSystem

}  // namespace Tessera
