// The battle stats of a unit, and the snapshot that shows a character to other players.
#pragma once

#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/record.h"
#include "skills/skill_records.h"

namespace Tessera {

// Chances and shares are fractions.
struct BattleData {
  double BattlePower = 0;
  double NormalDamage = 0;
  double CriticalDamage = 0;
  double CriticalChance = 0;
  double SuperCriticalChance = 0;
  double SuperCriticalDamage = 0;
  double HyperCriticalChance = 0;
  double HyperCriticalDamage = 0;
  double CurrentHp = 0;
  double FullHp = 0;
  float AttackSpeed = 0;
  float MoveSpeed = 0;  // world units a second
  double GetGoldPer = 0;
  double GetExpPer = 0;
  float GetSkillStoneChance = 0;
  float GetTreasureChance = 0;
  float GetEnchantStoneChance = 0;
  float GetMonsterDropItemChance = 0;
  float SpawnChanceBigMonster = 0;
  float SpawnChanceGoldTree = 0;
  float SpawnChanceGoldTreeTwice = 0;
  float DecreaseAllSkillCoolTimePer = 0;
  float DecreaseMonsterHpPer = 0;
  float DecreaseStageKillCountPer = 0;
  float DecreaseBossHpPer = 0;
  float AttackRange = 0;
  float AttackDelay = 0;  // seconds from the end of a basic attack to the next one
  RECORD_FIELDS(BattlePower, NormalDamage, CriticalDamage, CriticalChance, SuperCriticalChance,
                SuperCriticalDamage, HyperCriticalChance, HyperCriticalDamage, CurrentHp, FullHp, AttackSpeed,
                MoveSpeed, GetGoldPer, GetExpPer, GetSkillStoneChance, GetTreasureChance,
                GetEnchantStoneChance, GetMonsterDropItemChance, SpawnChanceBigMonster, SpawnChanceGoldTree,
                SpawnChanceGoldTreeTwice, DecreaseAllSkillCoolTimePer, DecreaseMonsterHpPer,
                DecreaseStageKillCountPer, DecreaseBossHpPer, AttackRange, AttackDelay)

  void Clear() { *this = {}; }
  void SetFullHp(double hp) { CurrentHp = FullHp = hp; }
  void SetHpMinus(double damage) { CurrentHp -= damage; }
  bool IsRemainHp() const { return CurrentHp > 0; }
  float GetHpFillAmount() const { return FullHp > 0 ? float(CurrentHp / FullHp) : 0; }
};

// A player's character, as stored on the server, where all players can read it. The fields after RegisterDate
// belong to the format, but stay 0.
struct OnlineBattleData {
  std::string PlayfabId;
  std::string Nickname;
  int Level = 0;
  int ClassLevel = 0;
  double BattlePower = 0;
  std::string EquipWeaponItemKey;
  std::string EquipSkinItemKey;
  BattleData BattleDataUse;
  std::vector<ActiveSkillRowData> ActiveSkillPlayList;
  DateTime RegisterDate;  // server time
  double NormalDamage = 0;
  double CriticalDamage = 0;
  double SuperCriticalDamage = 0;
  double HyperCriticalDamage = 0;
  double FullHP = 0;
  double HPRecovery = 0;
  double CriticalChance = 0;
  double SuperCriticalChance = 0;
  double HyperCriticalChance = 0;
  int Ranking = 0;
  int Point = 0;
  RECORD_FIELDS(PlayfabId, Nickname, Level, ClassLevel, BattlePower, EquipWeaponItemKey, EquipSkinItemKey,
                BattleDataUse, ActiveSkillPlayList, RegisterDate, NormalDamage, CriticalDamage,
                SuperCriticalDamage, HyperCriticalDamage, FullHP, HPRecovery, CriticalChance,
                SuperCriticalChance, HyperCriticalChance, Ranking, Point)
};

}  // namespace Tessera
