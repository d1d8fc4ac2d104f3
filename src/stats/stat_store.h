// The records of all sources of stats (DataManager's PlayerUseStatDic). Each source writes only its own and
// then asks for new battle data.
#pragma once

#include "stats/stat_data.h"

namespace Tessera {

class StatDataAddMergeToDicSystem {
 public:
  // A stat that has no field in the record is reported and changes nothing.
  void OnStatDataPlusToDic(StatData& record, StatEnum stat, double value) const;
  void OnStatDataReplaceToDic(StatData& record, StatEnum stat, double value) const;

  void SetStatDicReplaceStatValue(StatDicEnum source, StatEnum stat, double value) const;
  void OnStatDataToPlayStatDic(StatDicEnum source, const StatData& record) const;
  StatData& GetStatData(StatDicEnum source) const;
  void OnSetClear(StatDicEnum source) const;
  void OnSetUse(StatDicEnum source) const;
  void OnSetNotUse(StatDicEnum source) const;
  void OnSetTemporary(StatDicEnum source) const;
  void OnSetNotTemporary(StatDicEnum source) const;
};

class StatDataSystem {
 public:
  // A fresh record for every source.
  void OnSetPlayerStatDic();
  // What the player has by level alone. Follows a new level at the next start of the game.
  void SetAddPlayerDefaultStat();
};

}  // namespace Tessera
