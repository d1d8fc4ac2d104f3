// Formulas for the player's growth, such as the prices of levels and the stats that they give.
#pragma once

#include <cstdint>
#include <string_view>

#include "stats/stat_data.h"

namespace Tessera {

struct AbilityInfo;        // growth/abilities/ability_tables.h
struct CollectionSetInfo;  // growth/collection/set_table.h

namespace Calculation {

namespace CalculationPlayerLevelSystem {
// Returns the experience needed to get from `playerLevel` to the next level.
int64_t GetNeedExp(int playerLevel);
}  // namespace CalculationPlayerLevelSystem

namespace StatPointResetSystem {
int64_t GetResetPoint();  // stat points that the player has after a reset
}  // namespace StatPointResetSystem

namespace AbilityStatSystem {
double GetStatValue(std::string_view abilityKey, int abilityLevel);
}  // namespace AbilityStatSystem

namespace CalculationAbilityUpgradeSystem {
// Both return the gold for `count` more levels: GetNeedGold from `level`, GetUpgradeNeedItemAmount from the
// ability's current level.
int64_t GetNeedGold(const AbilityInfo& ability, int level, int count);
int64_t GetUpgradeNeedItemAmount(std::string_view abilityKey, int count);
}  // namespace CalculationAbilityUpgradeSystem

namespace ArtifactUpgradeSystem {
inline double GetStatValue(double level, double start, double per) {
  return start + level * per;
}
}  // namespace ArtifactUpgradeSystem

namespace EquipEnchantSystem {
// Returns the amount of material that raises a piece of equipment from `equipmentLevel` to the next level.
int64_t GetNeedEnchantItemAmount(int equipmentLevel, std::string_view equipmentKey);
double GetEquipStatValue(int level, int enchantLevel, double start, double per);
}  // namespace EquipEnchantSystem

// --- Collections

namespace CollectionStatValueSystem {
double GetStatCollectionValue(int level, double powPer, double statPer);
inline double GetStatProductValue(int level, double upgradePer) {
  return level * upgradePer;
}
}  // namespace CollectionStatValueSystem

namespace CalculationEquipmentCollectionSystem {
double GetStatValue(int targetLevel, const CollectionSetInfo& info);
}  // namespace CalculationEquipmentCollectionSystem
namespace CalculationSkillCollectionSystem = CalculationEquipmentCollectionSystem;

// --- Skills

namespace CalculationSkillStatSystem {
// Returns the factor on the caster's damage.
double GetActiveSkillDamageStatValue(std::string_view skillKey, int skillLevel);
double GetPassiveSkillValue(StatEnum stat, double start, double per, int skillLevel);
}  // namespace CalculationSkillStatSystem

namespace CalculationSkillUpgradeSystem {
int64_t GetSkillUpgradeSkillStoneAmount(std::string_view skillItemKey, int targetLevel);
}  // namespace CalculationSkillUpgradeSystem

}  // namespace Calculation

}  // namespace Tessera
