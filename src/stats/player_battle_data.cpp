#include "stats/player_battle_data.h"

#include <cmath>

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "engine/run_data.h"
#include "stats/formulas/battle_power.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

BattleData FromRecords(bool withTemporary) {
  BattleData data = StatCalculateStatDicToBattleDataSystem::GetCalculateStatDicToBattleData(
      StatStatDicSumSystem::GetCalculateStatDicSum(withTemporary));
  Calculation::BattlePowerSystem::OnSetBattlePowerToPlayerEntity(data);
  for (double* whole : {&data.BattlePower, &data.NormalDamage, &data.CriticalDamage,
                        &data.SuperCriticalDamage, &data.HyperCriticalDamage, &data.FullHp})
    *whole = std::trunc(*whole);
  return data;
}

}  // namespace

StatData StatStatDicSumSystem::GetCalculateStatDicSum(bool IncludeTemporary) {
  StatData sum;
  for (const auto& [source, record] : RunData<PlayerStatRecords>().PlayerUseStatDic)
    if (IncludeTemporary || !record.IsTemporary) sum.Add(record);
  return sum;
}

BattleData StatCalculateStatDicToBattleDataSystem::GetCalculateStatDicToBattleData(const StatData& sum) {
  BattleData data;
  const double attack = sum.AttackStat + sum.AttackStat * sum.AttackPerStat;
  data.NormalDamage = attack + attack * sum.AttackLastPerStat;
  data.CriticalDamage = data.NormalDamage + data.NormalDamage * sum.CriticalAttackPerStat;
  data.SuperCriticalDamage = data.CriticalDamage + data.CriticalDamage * sum.SuperCriticalAttackPerStat;
  data.HyperCriticalDamage =
      data.SuperCriticalDamage + data.SuperCriticalDamage * sum.HyperCriticalAttackPerStat;
  data.CriticalChance = sum.CriticalChancePerStat;
  data.SuperCriticalChance = sum.SuperCriticalChancePerStat;
  data.HyperCriticalChance = sum.HyperCriticalChancePerStat;
  data.FullHp = data.NormalDamage * 100;

  const auto raised = [](float base, float share) { return base + base * share; };
  data.AttackSpeed = raised(sum.AttackSpeedStat, sum.AttackSpeedPerStat);
  data.MoveSpeed = raised(sum.MoveSpeedStat, sum.MoveSpeedPerStat);
  data.AttackRange = sum.AttackRangeStat;
  data.AttackDelay = .1f;

  data.GetGoldPer = raised(sum.GetGoldPerStat, sum.GetGoldLastPerStat);
  data.GetExpPer = raised(sum.GetExpPerStat, sum.GetExpLastPerStat);
  data.GetSkillStoneChance = raised(sum.GetSkillStoneChanceStat, sum.GetSkillStoneChancePerStat);
  data.GetTreasureChance = raised(sum.GetTreasureChanceStat, sum.GetTreasureChancePerStat);
  data.GetEnchantStoneChance = raised(sum.GetEnchantStoneChanceStat, sum.GetEnchantStoneChancePerStat);
  data.GetMonsterDropItemChance =
      raised(sum.GetMonsterDropItemChanceStat, sum.GetMonsterDropItemChancePerStat);

  data.DecreaseAllSkillCoolTimePer = float(sum.DecreaseAllSkillCoolTimePerStat);
  data.DecreaseMonsterHpPer = float(sum.DecreaseMonsterHpPerStat);
  data.DecreaseStageKillCountPer = float(sum.DecreaseStageKillCountPerStat);
  data.DecreaseBossHpPer = float(sum.DecreaseBossHpPerStat);
  return data;
}

void StatDataToBattleDataConvertSystem::OnStatDataToBattleData(const StatData& stats,
                                                               BattleData& battleData) {
  battleData = StatCalculateStatDicToBattleDataSystem::GetCalculateStatDicToBattleData(stats);
}

double StatBattleDataToBattlePowerSystem::GetBattlePowerByBattleData(const BattleData& battleData) {
  return std::trunc(Calculation::BattlePowerSystem::GetOwnBattlePower(battleData));
}

void StatPlayerBattleDataSetSystem::OnSetPlayerBattleData() {
  const BattleData computed = FromRecords(true);
  if (PlayerEntity* player = WorldManager::GetInstance().PlayerEnt) {
    BattleData& used = player->BattleDataUse;
    const BattleData before = used;
    used = computed;
    used.FullHp *= player->HpFactor;
    used.CurrentHp = before.CurrentHp;
    used.SpawnChanceBigMonster = before.SpawnChanceBigMonster;
    used.SpawnChanceGoldTree = before.SpawnChanceGoldTree;
    used.SpawnChanceGoldTreeTwice = before.SpawnChanceGoldTreeTwice;
  }
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattlePower(true);
}

BattleData StatPlayerBattleDataSetSystem::GetNormalBattleData() {
  return FromRecords(false);
}

double StatPlayerBattleDataSetSystem::GetNormalBattlePower() {
  return StatBattleDataToBattlePowerSystem::GetBattlePowerByBattleData(GetNormalBattleData());
}

}  // namespace Tessera
