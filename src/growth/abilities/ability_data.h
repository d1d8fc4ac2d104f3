// Rows of the ability table and the levels that the player has trained.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "growth/abilities/ability_tables.h"
#include "growth/growth_records.h"

namespace Tessera {

namespace AbilitySTOSystem {
// nullptr and a report for a key that is no ability.
const AbilityInfo* GetAbilityInfo(std::string_view abilityKey);
// Bought with gold, by its own formula; the others with stat points.
bool IsGold(std::string_view abilityKey);
// What one level or more of a stat-point ability cost, whatever its level.
int64_t GetUpgradeNeedStatPointAmount(std::string_view abilityKey, int perCount);
}  // namespace AbilitySTOSystem

namespace AbilityInventoryDataSystem {
// -1 for a key that is no ability.
int GetAbilityLevel(std::string_view abilityKey);
inline int GetCriticalChanceLevel() {
  return GetAbilityLevel("Ability_Gold_CriticalChancePerStat");
}
inline int GetSuperCriticalChanceLevel() {
  return GetAbilityLevel("Ability_Gold_SuperCriticalChancePerStat");
}
// The living entry; nullptr and a report for a key that is no ability.
AbilityInventoryData* GetAbilityInventoryData(std::string_view abilityKey);
}  // namespace AbilityInventoryDataSystem

// The levels of an ability, as purchases with gold and with stat points see them.
namespace AbilityLevels {
// How many levels one press buys when `upgradePerCount` are asked for; none of a key that is no ability.
int GetRemainToMaxLevel(std::string_view abilityKey, int upgradePerCount);
void OnAbilityUpgrade(std::string_view abilityKey, int level);
}  // namespace AbilityLevels
namespace AbilityGoldSystem = AbilityLevels;
namespace AbilityStatPointSystem = AbilityLevels;

namespace AbilityStatPointResetSystem {
// Takes the levels back; the points are the caller's business.
void OnInventoryReset();
}  // namespace AbilityStatPointResetSystem

// Tells the quests that count them how far abilities have come.
namespace AbilityQuestTrackingSystem {
void OnSetQuestAddUpgradeStatCount(std::string_view abilityKey);
}  // namespace AbilityQuestTrackingSystem

}  // namespace Tessera
