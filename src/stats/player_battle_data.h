// From the stats of all sources to the numbers that the player fights with.
//
//   stats.PlayerBattleDataSetSys.OnSetPlayerBattleData();      // after a source changed: at once
//   events.WaitBattleDataSys.SetWaitBattleDataAndPower(true);  // or with the next pass, cheap in a burst
#pragma once

#include "battle/units/battle_data.h"
#include "stats/stat_data.h"

namespace Tessera {

class StatStatDicSumSystem {
 public:
  StatData GetCalculateStatDicSum(bool IncludeTemporary) const;
};

class StatCalculateStatDicToBattleDataSystem {
 public:
  BattleData GetCalculateStatDicToBattleData(const StatData& sum) const;
};

class StatDataToBattleDataConvertSystem {
 public:
  void OnStatDataToBattleData(const StatData& stats, BattleData& battleData) const;
};

class StatBattleDataToBattlePowerSystem {
 public:
  // The player's power without that of the partners.
  double GetBattlePowerByBattleData(const BattleData& battleData) const;
};

class StatBattleDataDeepCopySystem {
 public:
  BattleData GetClone(const BattleData& battleData) const { return battleData; }
};

class StatPlayerBattleDataSetSystem {
 public:
  // Renews the numbers of the player's unit in the world; its present HP stay.
  void OnSetPlayerBattleData();
  // The lasting numbers, without buffs that run for a while.
  BattleData GetNormalBattleData() const;
  double GetNormalBattlePower() const;
};

}  // namespace Tessera
