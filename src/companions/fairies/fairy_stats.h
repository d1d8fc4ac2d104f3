// The stats that a fairy adds to the hero, with texts that show each value now and after the next upgrade.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "stats/stat_data.h"

namespace Tessera {

struct StatValueData {
  StatEnum StatType = StatEnum::None;
  double StatValue = 0;
  std::string StatNameText;
  std::string StatValueText;
};
using StatValueList = std::vector<StatValueData>;

namespace PetFairyStatSystem {
StatValueList GetLevelUpStatList(std::string_view fairyKey, int level);
StatValueList GetEnchantStatList(int tierLevel, int enchantLevel);
StatValueList GetPromoteStatList(std::string_view fairyKey, int tierLevel);
}  // namespace PetFairyStatSystem

}  // namespace Tessera
