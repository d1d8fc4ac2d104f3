// The quests of a day: small goals that begin anew each day. Taking their rewards earns points, which open
// the day's chests.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_records.h"

namespace Tessera {

void ResetDailyQuests();

// What the player has done today.
namespace Quest::FromNowOnSystem {
double GetDataCount(std::string_view questKey);
void OnAddCount(std::string_view questKey, double amount);
void OnUpdateCount(std::string_view questKey, double amount);
}  // namespace Quest::FromNowOnSystem

namespace QuestGoalCheckSystem {
// After each change of the count.
void OnCheckDailyQuestClear(std::string_view questKey);
}  // namespace QuestGoalCheckSystem

namespace QuestDailySystem {
// nullptr and a report for an unknown quest.
QuestCheckData* GetDailyQuestData(std::string_view questKey);
// What was given; nothing while the goal isn't reached or once the reward is taken.
std::optional<ItemList> OnClaimReward(std::string_view questKey);
}  // namespace QuestDailySystem

// The chests have a button each.
namespace QuestDailyAllClaimSystem {
// How many rewards were given.
int OnAllClaim();
}  // namespace QuestDailyAllClaimSystem

// Each reward that was taken can be had once more for an advertisement.
namespace QuestAdCheckSystem {
// Also true for an unknown quest, which has nothing to give.
bool IsDailyQuestAdClaimed(std::string_view questKey);
std::optional<ItemList> OnClaimAdReward(std::string_view questKey);
}  // namespace QuestAdCheckSystem

// The chests of the day.
namespace QuestDailyBonusSystem {
int GetDailyBonusPoint();
bool IsClaimOrNew(std::string_view bonusKey);
bool IsClear(std::string_view bonusKey);
// What was in it; nothing while it is shut or once it is empty.
std::optional<ItemList> OnClaimed(std::string_view bonusKey);
}  // namespace QuestDailyBonusSystem

}  // namespace Tessera
