// What the growth of the player costs and brings.
#pragma once

#include <cstdint>
#include <string_view>

#include "stats/stat_data.h"

namespace Tessera {

struct EquipmentCollectionInfo;  // items/equipment_table.h
struct SkillCollectionInfo;      // skills/skill_tables.h

namespace Calculation {

class CalculationPlayerLevelSystem {
 public:
  // From this level to the next.
  int64_t GetNeedExp(int playerLevel) const;
};

class StatPointResetSystem {
 public:
  int64_t GetResetPoint() const;  // that a reset gives back
};

class AbilityStatSystem {
 public:
  double GetStatValue(std::string_view abilityKey, int abilityLevel) const;
};

class CalculationAbilityUpgradeSystem {
 public:
  // Gold for `count` levels above the present one.
  int64_t GetUpgradeNeedItemAmount(std::string_view abilityKey, int count) const;
};

class ArtifactUpgradeSystem {
 public:
  double GetStatValue(double level, double start, double per) const { return start + level * per; }
};

class EquipEnchantSystem {
 public:
  // Of the material that raises the piece by one level.
  int64_t GetNeedEnchantItemAmount(int equipmentLevel, std::string_view equipmentKey) const;
  double GetEquipStatValue(int level, int enchantLevel, double start, double per) const;
};

// --- Collections

class CollectionStatValueSystem {
 public:
  double GetStatCollectionValue(int level, double powPer, double statPer) const;
  double GetStatProductValue(int level, double upgradePer) const { return level * upgradePer; }
};

class CalculationEquipmentCollectionSystem {
 public:
  double GetStatValue(int targetLevel, const EquipmentCollectionInfo& info) const;
};

class CalculationSkillCollectionSystem {
 public:
  double GetStatValue(int targetLevel, const SkillCollectionInfo& info) const;
};

// --- Skills

class CalculationSkillStatSystem {
 public:
  // The factor on the caster's damage.
  double GetActiveSkillDamageStatValue(std::string_view skillKey, int skillLevel) const;
  double GetPassiveSkillValue(StatEnum stat, double start, double per, int skillLevel) const;
};

class CalculationSkillUpgradeSystem {
 public:
  int64_t GetSkillUpgradeSkillStoneAmount(std::string_view skillItemKey, int targetLevel) const;
};

}  // namespace Calculation

}  // namespace Tessera
