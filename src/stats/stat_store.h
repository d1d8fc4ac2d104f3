// The records of all sources of stats (PlayerUseStatDic). Each source writes only its own, under a name that
// it declares among its operations in the namespace StatDicEnum. New battle data follow by themselves.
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
// A stat that has no field in the record is reported and changes nothing.
void OnStatDataPlusToDic(StatData& record, StatEnum stat, double value);
void OnStatDataReplaceToDic(StatData& record, StatEnum stat, double value);

void SetStatDicReplaceStatValue(std::string_view source, StatEnum stat, double value);
void OnStatDataToPlayStatDic(std::string_view source, const StatData& record);
StatData& GetStatData(std::string_view source);
void OnSetTemporary(std::string_view source);
void OnSetNotTemporary(std::string_view source);
}  // namespace StatDataAddMergeToDicSystem

namespace StatDataSystem {
// Forgets all records: each source begins a fresh one.
void OnSetPlayerStatDic();
// What the player has by level alone.
void SetAddPlayerDefaultStat();
}  // namespace StatDataSystem

}  // namespace Tessera
