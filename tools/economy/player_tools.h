// Constants and small functions that the files of the simulated player share.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "growth/abilities/ability_data.h"
#include "items/item_holdings.h"
#include "quests/quest_records.h"
#include "quests/unlocks.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

inline constexpr std::string_view kGold = "Item_Gold", kDiamond = "Item_Diamond";
inline constexpr std::string_view kEnchantStone = "Item_Enchant_Stone", kMithril = "Item_Mithril_S";
inline constexpr ItemTypeEnum kGear[] = {ItemTypeEnum::Weapon, ItemTypeEnum::Armor, ItemTypeEnum::Glove,
                                         ItemTypeEnum::Helmet};
inline constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
inline constexpr double kLook = .5;  // seconds of play between two looks at the stage
// Seconds of play before he repeats a lost class exam, and between two wanted posters.
inline constexpr double kBetweenExams = 600;

inline int64_t Held(std::string_view itemKey) {
  return ItemGetInventorySystem::GetItemAmount(itemKey);
}

using OpenCheckSystem::IsOpen;

inline bool CanTrain(std::string_view ability) {
  const AbilityInfo& info = *AbilitySTOSystem::GetAbilityInfo(ability);
  switch (info.Open_Condition_Type) {
    case OpenConditionEnum::Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetCriticalChanceLevel() >= info.Open_Condition_Value;
    case OpenConditionEnum::Super_Critical_Chance_Level:
      return AbilityInventoryDataSystem::GetSuperCriticalChanceLevel() >= info.Open_Condition_Value;
    default:
      return true;
  }
}

// Returns the ability that a goal of the guide asks to train. Empty for other goals.
inline std::string_view TrainingAskedBy(QuestConditionTargetEnum target) {
  using enum QuestConditionTargetEnum;
  switch (target) {
    case Gold_Up_Atk_Count:
      return kAttack;
    case Gold_Up_Cri_Count:
      return "Ability_Gold_CriticalChancePerStat";
    case Gold_Up_Cri_Atk_Count:
      return "Ability_Gold_CriticalAttackPerStat";
    case Gold_Up_Gold_Count:
      return "Ability_Gold_GetGoldPerStat";
    case Gold_Up_Exp_Count:
      return "Ability_Gold_GetExpPerStat";
    case Gold_Up_Box_Count:
      return "Ability_Gold_GetTreasureChancePerStat";
    default:
      return {};
  }
}

inline int64_t PriceOf(std::string_view ability, int levels) {
  return Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(ability, levels);
}

}  // namespace Tessera
