// The records of all sources of stats (PlayerUseStatDic). Each source writes only its own and
// then asks for new battle data.
#pragma once

#include "engine/ordered_map.h"
#include "stats/stat_data.h"
#include "stats/stat_dic.h"

namespace Tessera {

struct PlayerStatRecords {
  OrderedMap<StatDicEnum, StatData> PlayerUseStatDic;
};

namespace StatDataAddMergeToDicSystem {
// A stat that has no field in the record is reported and changes nothing.
void OnStatDataPlusToDic(StatData& record, StatEnum stat, double value);
void OnStatDataReplaceToDic(StatData& record, StatEnum stat, double value);

void SetStatDicReplaceStatValue(StatDicEnum source, StatEnum stat, double value);
void OnStatDataToPlayStatDic(StatDicEnum source, const StatData& record);
StatData& GetStatData(StatDicEnum source);
void OnSetClear(StatDicEnum source);
void OnSetUse(StatDicEnum source);
void OnSetNotUse(StatDicEnum source);
void OnSetTemporary(StatDicEnum source);
void OnSetNotTemporary(StatDicEnum source);
}  // namespace StatDataAddMergeToDicSystem

namespace StatDataSystem {
// A fresh record for every source.
void OnSetPlayerStatDic();
// What the player has by level alone. Follows a new level at the next start of the game.
void SetAddPlayerDefaultStat();
}  // namespace StatDataSystem

}  // namespace Tessera
