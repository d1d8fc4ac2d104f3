#include "companions/fairies/fairy_stats.h"

#include "companions/fairies/fairies.h"
#include "core/text/get_word.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

using namespace PetFairyDataInfoSystem;

// `value(row, step)` returns what a stat row adds now (step 0) or after the next upgrade (step 1).
template <class Value>
StatValueList Lines(std::string_view statKey, bool isMax, Value value) {
  StatValueList lines;
  for (const StatInfoData* stat : StatManager::GetInstance().StatGetSTOSys.GetStatInfoList(statKey)) {
    const double now = value(*stat, 0);
    const std::string next = isMax ? "Max" : GetWord::UnitValue(stat->Stat_Type, value(*stat, 1));
    lines.push_back(
        {stat->Stat_Type, now, GetWord::Key(stat->Stat_Name_Lang_Key),
         GetWord::Key(stat->Stat_Name_Value_Lang_Key, {GetWord::UnitValue(stat->Stat_Type, now), next})});
  }
  return lines;
}

}  // namespace

StatValueList PetFairyStatSystem::GetLevelUpStatList(std::string_view fairyKey, int level) {
  const PetFairyInfo* info = GetFairyInfo(fairyKey);
  if (!info) return {};
  return Lines(info->Equipment_Stat_Key, level >= GetFairyTierInfo(info->Pet_Tier_Start).Max_Upgrade_Level,
               [level](const StatInfoData& stat, int step) { return stat.ValueAt(level + step); });
}

StatValueList PetFairyStatSystem::GetEnchantStatList(int tierLevel, int enchantLevel) {
  const PetFairyTierInfo tier = GetFairyTierInfo(tierLevel);
  return Lines(
      tier.Enchant_Stat_Key, enchantLevel >= tier.Max_Enchant_Level,
      [enchantLevel](const StatInfoData& stat, int step) { return stat.ValueAt(enchantLevel + step); });
}

StatValueList PetFairyStatSystem::GetPromoteStatList(std::string_view fairyKey, int tierLevel) {
  const PetFairyInfo* info = GetFairyInfo(fairyKey);
  if (!info) return {};
  const bool isMax = info->Pet_Tier_Max >= tierLevel;
  const std::string next = isMax ? "" : GetFairyTierInfo(tierLevel - 1).Promote_Stat_Key;
  return Lines(GetFairyTierInfo(tierLevel).Promote_Stat_Key, isMax, [&](const StatInfoData& stat, int step) {
    const StatInfoData* row =
        step == 0 ? &stat : StatManager::GetInstance().StatGetSTOSys.GetStatInfoSingle(next, stat.Stat_Type);
    return row ? row->Start_Value : 0;
  });
}

}  // namespace Tessera
