// Daily quests: small goals that restart each day. Claiming their rewards earns points, which open the day's
// chests.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "items/item_records.h"
#include "quests/quest_records.h"

namespace Tessera {

void ResetDailyQuests();

// Today's counts, by quest.
namespace Quest::FromNowOnSystem {
double GetDataCount(std::string_view questKey);
void OnAddCount(std::string_view questKey, double amount);
void OnUpdateCount(std::string_view questKey, double amount);
}  // namespace Quest::FromNowOnSystem

namespace QuestGoalCheckSystem {
// Call after each change of the count.
void OnCheckDailyQuestClear(std::string_view questKey);
}  // namespace QuestGoalCheckSystem

namespace QuestDailySystem {
// Returns nullptr and reports an error if the quest is unknown.
QuestCheckData* GetDailyQuestData(std::string_view questKey);
// Gives the player the reward and returns it. Returns nothing if the goal isn't reached or the reward is
// already claimed.
std::optional<ItemList> OnClaimReward(std::string_view questKey);
}  // namespace QuestDailySystem

// Claims all daily quests, but not the chests, which have a button each.
namespace QuestDailyAllClaimSystem {
// Returns the number of claimed rewards.
int OnAllClaim();
}  // namespace QuestDailyAllClaimSystem

// Each claimed quest gives a second reward for an advertisement.
namespace QuestAdCheckSystem {
// Also true for an unknown quest, which has no reward.
bool IsDailyQuestAdClaimed(std::string_view questKey);
std::optional<ItemList> OnClaimAdReward(std::string_view questKey);
}  // namespace QuestAdCheckSystem

// The chests of the day.
namespace QuestDailyBonusSystem {
int GetDailyBonusPoint();
bool IsClaimOrNew(std::string_view bonusKey);
bool IsClear(std::string_view bonusKey);
// Gives the player the chest's contents and returns them. Returns nothing if the chest is still closed or
// already empty.
std::optional<ItemList> OnClaimed(std::string_view bonusKey);
}  // namespace QuestDailyBonusSystem

}  // namespace Tessera
