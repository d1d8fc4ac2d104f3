// What the growth of the player costs and brings.
#pragma once

#include <cstdint>
#include <string_view>

#include "stats/stat_data.h"

namespace Tessera {

struct AbilityInfo;        // growth/abilities/ability_tables.h
struct CollectionSetInfo;  // growth/collection/set_info.h

namespace Calculation {

namespace CalculationPlayerLevelSystem {
// From this level to the next.
int64_t GetNeedExp(int playerLevel);
}  // namespace CalculationPlayerLevelSystem

namespace StatPointResetSystem {
int64_t GetResetPoint();  // that a reset gives back
}  // namespace StatPointResetSystem

namespace AbilityStatSystem {
double GetStatValue(std::string_view abilityKey, int abilityLevel);
}  // namespace AbilityStatSystem

namespace CalculationAbilityUpgradeSystem {
// Gold for `count` levels above `level`, or above the present one.
int64_t GetNeedGold(const AbilityInfo& ability, int level, int count);
int64_t GetUpgradeNeedItemAmount(std::string_view abilityKey, int count);
}  // namespace CalculationAbilityUpgradeSystem

namespace ArtifactUpgradeSystem {
inline double GetStatValue(double level, double start, double per) {
  return start + level * per;
}
}  // namespace ArtifactUpgradeSystem

namespace EquipEnchantSystem {
// Of the material that raises the piece by one level.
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
// The factor on the caster's damage.
double GetActiveSkillDamageStatValue(std::string_view skillKey, int skillLevel);
double GetPassiveSkillValue(StatEnum stat, double start, double per, int skillLevel);
}  // namespace CalculationSkillStatSystem

namespace CalculationSkillUpgradeSystem {
int64_t GetSkillUpgradeSkillStoneAmount(std::string_view skillItemKey, int targetLevel);
}  // namespace CalculationSkillUpgradeSystem

}  // namespace Calculation

}  // namespace Tessera
