// The table of stats that the player's profile (player_info.h) lists, with their formats.
#pragma once

#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

// The stats that can be listed. Each has the name of its field in BattleData.
NAMED_ENUM(BattleStatEnum, NormalDamage, CriticalDamage, CriticalChance, SuperCriticalChance,
           SuperCriticalDamage, HyperCriticalChance, HyperCriticalDamage, AttackSpeed, MoveSpeed, AttackRange,
           GetGoldPer, GetExpPer, GetSkillStoneChance, GetTreasureChance, GetEnchantStoneChance,
           GetMonsterDropItemChance, DecreaseAllSkillCoolTimePer, DecreaseMonsterHpPer,
           DecreaseStageKillCountPer, DecreaseBossHpPer)
NAMED_ENUM(UnitEnum, None, BigNumber, Percent, Int, Float)

struct PlayerStatUIRowData {
  BattleStatEnum Stat_Type = BattleStatEnum::NormalDamage;
  std::string Name_Language_Key;
  UnitEnum Unit_Type = UnitEnum::None;
  RECORD_FIELDS(Stat_Type, Name_Language_Key, Unit_Type)
};

struct PlayerSTO : Table<PlayerSTO> {
  static constexpr std::string_view kName = "PlayerSTO";
  std::vector<PlayerStatUIRowData> PlayerStatUIList;
  RECORD_FIELDS(PlayerStatUIList)
};

}  // namespace Tessera
