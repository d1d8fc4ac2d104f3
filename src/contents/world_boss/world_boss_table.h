// The world boss: his seasons, his actions, and the rewards for the final ranks of a season.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct WorldBossInfo {
  int Season_Out_Start_Week_Type = 0;  // weekday on which the season ends; 0 is Sunday
  std::string Season_Out_Start_Time;   // time of day when the season ends
  int Season_Out_Duration_Hour = 0;    // hours until the next season begins
  std::string Boss_Key;
  float Boss_Size = 0;
  std::string Pattern_Start_Key;
  float Battle_Time = 0;
  int Free_Enter_Limit = 0;  // fights per day
  std::string Banner_Address;
  std::string Map_Key;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Boss_Key,
                Boss_Size, Pattern_Start_Key, Battle_Time, Free_Enter_Limit, Banner_Address, Map_Key)
};

NAMED_ENUM(WorldBossAttackEnum, None, Stun)

// A step of the sequence that the boss repeats.
struct WorldBossPatternInfo {
  std::string Animation_Trigger_Name;
  std::string Next_Pattern_Key;  // if empty, the sequence ends
  float Play_Seconds = 0;        // time until the next step, after the warning if there is one
  float Warning_Seconds = 0;     // if above 0, the boss marks areas; stars land there after this time
  WorldBossAttackEnum Attack_Type = WorldBossAttackEnum::None;
  RECORD_FIELDS(Animation_Trigger_Name, Next_Pattern_Key, Play_Seconds, Warning_Seconds, Attack_Type)
};

struct WorldBossRewardInfo {
  std::string Reward_Pack_Key;
  int Rank_Min = 0, Rank_Max = 0;  // both included
  RECORD_FIELDS(Reward_Pack_Key, Rank_Min, Rank_Max)
};

struct WorldBossSTO : Table<WorldBossSTO> {
  static constexpr std::string_view kName = "WorldBossSTO";
  OrderedMap<std::string, WorldBossInfo> InfoDic;  // only the first is used
  OrderedMap<std::string, WorldBossPatternInfo> PatternInfoDic;
  OrderedMap<std::string, WorldBossRewardInfo> RewardInfoDic;
  RECORD_FIELDS(InfoDic, PatternInfoDic, RewardInfoDic)
};

}  // namespace Tessera
