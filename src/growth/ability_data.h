// Rows of the ability table and the levels that the player has trained.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "growth/ability_tables.h"
#include "growth/growth_records.h"

namespace Tessera {

class AbilitySTOSystem {
 public:
  // nullptr and a report for a key that is no ability.
  const AbilityInfo* GetAbilityInfo(std::string_view abilityKey) const;
  // What one level or more of a stat-point ability cost, whatever its level.
  int64_t GetUpgradeNeedStatPointAmount(std::string_view abilityKey, int perCount) const;
};

class AbilityInventoryDataSystem {
 public:
  // -1 for a key that is no ability.
  int GetAbilityLevel(std::string_view abilityKey) const;
  int GetCriticalChanceLevel() const { return GetAbilityLevel("Ability_Gold_CriticalChancePerStat"); }
  int GetSuperCriticalChanceLevel() const {
    return GetAbilityLevel("Ability_Gold_SuperCriticalChancePerStat");
  }
  // The living entry; nullptr and a report for a key that is no ability.
  AbilityInventoryData* GetAbilityInventoryData(std::string_view abilityKey) const;
};

// The levels of one kind of abilities, as purchases see them.
class AbilityLevels {
 public:
  // Also true for a key that is no ability.
  bool IsMaxLevel(std::string_view abilityKey) const { return GetRemainToMaxLevel(abilityKey, 1) <= 0; }
  // How many levels one press buys when `upgradePerCount` are asked for.
  int GetRemainToMaxLevel(std::string_view abilityKey, int upgradePerCount) const;
  void OnAbilityUpgrade(std::string_view abilityKey, int level);
};

class AbilityGoldSystem : public AbilityLevels {};
class AbilityStatPointSystem : public AbilityLevels {};

class AbilityStatPointResetSystem {
 public:
  // Takes the levels back; the points are the caller's business.
  void OnInventoryReset();
};

// Tells the quests that count them how far abilities have come.
class AbilityQuestTrackingSystem {
 public:
  void OnSetQuestAddUpgradeStatCount(std::string_view abilityKey);
};

class AbilityClassGradeDataInfoSystem {
 public:
  // nullptr and a report for an unknown key.
  const ClassCardStatInfo* GetClassCardStatInfo(std::string_view cardStatKey) const;
};

}  // namespace Tessera
