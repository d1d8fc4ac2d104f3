// The records of all sources of stats (PlayerUseStatDic). Each source writes only its own, under a name that
// its header declares in the namespace StatDicEnum. The battle data are then updated automatically.
#pragma once

#include <string>
#include <string_view>

#include "engine/ordered_map.h"
#include "stats/stat_data.h"

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view PlayerDefault = "PlayerDefault";
}  // namespace StatDicEnum

struct PlayerStatRecords {
  OrderedMap<std::string, StatData> PlayerUseStatDic;
};

namespace StatDataAddMergeToDicSystem {
// If the record has no field for the stat, these report an error and change nothing.
void OnStatDataPlusToDic(StatData& record, StatEnum stat, double value);
void OnStatDataReplaceToDic(StatData& record, StatEnum stat, double value);

void SetStatDicReplaceStatValue(std::string_view source, StatEnum stat, double value);
void OnStatDataToPlayStatDic(std::string_view source, const StatData& record);
StatData& GetStatData(std::string_view source);
void OnSetTemporary(std::string_view source);
void OnSetNotTemporary(std::string_view source);
}  // namespace StatDataAddMergeToDicSystem

namespace StatDataSystem {
// Deletes all records, so that each source starts with an empty one.
void OnSetPlayerStatDic();
// Sets the basic stats, which all players of the same level have.
void SetAddPlayerDefaultStat();
}  // namespace StatDataSystem

}  // namespace Tessera
