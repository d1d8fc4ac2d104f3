// Rows of the ability table and the levels that the player has trained.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "growth/abilities/ability_tables.h"
#include "growth/growth_records.h"

namespace Tessera {

namespace AbilitySTOSystem {
// Reports an unknown key and returns nullptr.
const AbilityInfo* GetAbilityInfo(std::string_view abilityKey);
// Whether the ability costs gold. All others cost stat points.
bool IsGold(std::string_view abilityKey);
// Returns the price of `perCount` levels of a stat-point ability. The current level doesn't matter.
int64_t GetUpgradeNeedStatPointAmount(std::string_view abilityKey, int perCount);
}  // namespace AbilitySTOSystem

namespace AbilityInventoryDataSystem {
// Returns -1 if the key is unknown or no player is loaded.
int GetAbilityLevel(std::string_view abilityKey);
inline int GetCriticalChanceLevel() {
  return GetAbilityLevel("Ability_Gold_CriticalChancePerStat");
}
inline int GetSuperCriticalChanceLevel() {
  return GetAbilityLevel("Ability_Gold_SuperCriticalChancePerStat");
}
// Returns the saved entry itself, not a copy. Reports an unknown key and returns nullptr.
AbilityInventoryData* GetAbilityInventoryData(std::string_view abilityKey);
}  // namespace AbilityInventoryDataSystem

// Raises the levels of abilities, whether they cost gold or stat points.
namespace AbilityLevels {
// Returns how many levels one press buys: `upgradePerCount`, or fewer if the maximum level is closer. Returns
// 0 if the key is unknown.
int GetRemainToMaxLevel(std::string_view abilityKey, int upgradePerCount);
void OnAbilityUpgrade(std::string_view abilityKey, int level);
}  // namespace AbilityLevels
namespace AbilityGoldSystem = AbilityLevels;
namespace AbilityStatPointSystem = AbilityLevels;

namespace AbilityStatPointResetSystem {
bool IsAnyPointSpent();
// Resets the levels of all stat-point abilities. Callers refund the points.
void OnInventoryReset();
}  // namespace AbilityStatPointResetSystem

// Reports an ability's level to the quests that count it.
namespace AbilityQuestTrackingSystem {
void OnSetQuestAddUpgradeStatCount(std::string_view abilityKey);
}  // namespace AbilityQuestTrackingSystem

}  // namespace Tessera
