// Relics, which can gain a level when their copies are merged.
#pragma once

#include <cstdint>
#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct ArtifactInfo {
  int Max_Level = 0;
  int64_t Level_Up_Need_Amount = 0;  // copies that each merge costs
  float Gacha_Rate = 0;
  std::string Stat_Key;
  RECORD_FIELDS(Max_Level, Level_Up_Need_Amount, Gacha_Rate, Stat_Key)
};

struct ArtifactEnchantInfo {
  float Enchant_Chance = 0;
  RECORD_FIELDS(Enchant_Chance)
};

struct ArtifactSTO : Table<ArtifactSTO> {
  static constexpr std::string_view kName = "ArtifactSTO";
  OrderedMap<std::string, ArtifactInfo> Dic;
  OrderedMap<int, ArtifactEnchantInfo> EnchantInfoDic;  // by the level that a merge would reach
  RECORD_FIELDS(Dic, EnchantInfoDic)
};

}  // namespace Tessera
