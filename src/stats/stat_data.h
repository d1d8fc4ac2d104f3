// The player's stats. Each source of stats has one record, and the battle data are computed from their sum.
#pragma once

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

// The stats, with the names that the tables use. Those after DecreaseBossHpPerStat have no field in StatData.
NAMED_ENUM(StatEnum, AttackStat, AttackPerStat, CriticalAttackPerStat, CriticalChancePerStat,
           SuperCriticalAttackPerStat, SuperCriticalChancePerStat, AttackLastPerStat,
           HyperCriticalChancePerStat, HyperCriticalAttackPerStat, SkillDamagePerStat, HpStat, HpPerStat,
           IncreaseDungeonClear01, IncreaseDungeonClear02, IncreaseDungeonClear03, IncreaseDungeonClear04,
           IncreaseDungeonClear05, IncreaseDungeonClear06, AttackSpeedStat, AttackSpeedPerStat, MoveSpeedStat,
           MoveSpeedPerStat, AttackRangeStat, GetSkillStoneChanceStat, GetSkillStoneChancePerStat,
           GetTreasureChanceStat, GetTreasureChancePerStat, GetMonsterDropItemChanceStat,
           GetMonsterDropItemChancePerStat, GetEnchantStoneChanceStat, GetEnchantStoneChancePerStat,
           GetGoldPerStat, GetGoldLastPerStat, GetExpPerStat, GetExpLastPerStat,
           DecreaseAllSkillCoolTimePerStat, DecreaseMonsterHpPerStat, DecreaseStageKillCountPerStat,
           DecreaseBossHpPerStat, None, SpawnChanceGoldTreePerStat, SpawnChanceGoldTreeTwicePerStat,
           SuperAttackPerStat, HPRecoveryStat, HPRecoveryPerStat, GetEquipmentChancePerStat)

// Shares and chances are fractions: 0.1 is 10 percent.
struct StatData {
  bool IsTemporary = false;  // true for temporary buffs, which GetNormalBattleData() leaves out
  double AttackStat = 0;
  double AttackPerStat = 0;
  double CriticalAttackPerStat = 0;
  double CriticalChancePerStat = 0;
  double SuperCriticalAttackPerStat = 0;
  double SuperCriticalChancePerStat = 0;
  double AttackLastPerStat = 0;
  double HyperCriticalChancePerStat = 0;
  double HyperCriticalAttackPerStat = 0;
  double HpStat = 0;
  double HpPerStat = 0;
  double SkillDamagePerStat = 0;
  double IncreaseDungeonClear01 = 0;
  double IncreaseDungeonClear02 = 0;
  double IncreaseDungeonClear03 = 0;
  double IncreaseDungeonClear04 = 0;
  double IncreaseDungeonClear05 = 0;
  double IncreaseDungeonClear06 = 0;
  float AttackSpeedStat = 0;
  float AttackSpeedPerStat = 0;
  float MoveSpeedStat = 0;
  float MoveSpeedPerStat = 0;
  float AttackRangeStat = 0;
  float GetSkillStoneChanceStat = 0;
  float GetSkillStoneChancePerStat = 0;
  float GetTreasureChanceStat = 0;
  float GetTreasureChancePerStat = 0;
  float GetMonsterDropItemChanceStat = 0;
  float GetMonsterDropItemChancePerStat = 0;
  float GetEnchantStoneChanceStat = 0;
  float GetEnchantStoneChancePerStat = 0;
  float GetGoldPerStat = 0;
  float GetGoldLastPerStat = 0;
  float GetExpPerStat = 0;
  float GetExpLastPerStat = 0;
  double DecreaseAllSkillCoolTimePerStat = 0;
  double DecreaseMonsterHpPerStat = 0;
  double DecreaseStageKillCountPerStat = 0;
  double DecreaseBossHpPerStat = 0;
  RECORD_FIELDS(IsTemporary, AttackStat, AttackPerStat, CriticalAttackPerStat, CriticalChancePerStat,
                SuperCriticalAttackPerStat, SuperCriticalChancePerStat, AttackLastPerStat,
                HyperCriticalChancePerStat, HyperCriticalAttackPerStat, HpStat, HpPerStat, SkillDamagePerStat,
                IncreaseDungeonClear01, IncreaseDungeonClear02, IncreaseDungeonClear03,
                IncreaseDungeonClear04, IncreaseDungeonClear05, IncreaseDungeonClear06, AttackSpeedStat,
                AttackSpeedPerStat, MoveSpeedStat, MoveSpeedPerStat, AttackRangeStat, GetSkillStoneChanceStat,
                GetSkillStoneChancePerStat, GetTreasureChanceStat, GetTreasureChancePerStat,
                GetMonsterDropItemChanceStat, GetMonsterDropItemChancePerStat, GetEnchantStoneChanceStat,
                GetEnchantStoneChancePerStat, GetGoldPerStat, GetGoldLastPerStat, GetExpPerStat,
                GetExpLastPerStat, DecreaseAllSkillCoolTimePerStat, DecreaseMonsterHpPerStat,
                DecreaseStageKillCountPerStat, DecreaseBossHpPerStat)

  // These return false if the stat has no field here.
  bool AddTo(StatEnum stat, double value);
  bool Set(StatEnum stat, double value);
  // Adds the stats of another record. IsTemporary stays as it is.
  void Add(const StatData& other);
};

}  // namespace Tessera
