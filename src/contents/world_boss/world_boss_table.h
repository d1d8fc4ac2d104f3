// The boss of the whole world: his week, how he acts, and what the places of a season pay.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct WorldBossInfo {
  int Season_Out_Start_Week_Type = 0;  // the weekday on which the season closes, 0 is Sunday
  std::string Season_Out_Start_Time;   // of day
  int Season_Out_Duration_Hour = 0;    // until the next one opens
  std::string Boss_Key;
  float Boss_Size = 0;
  std::string Pattern_Start_Key;
  float Battle_Time = 0;
  int Free_Enter_Limit = 0;  // fights a day
  std::string Banner_Address;
  std::string Map_Key;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Boss_Key,
                Boss_Size, Pattern_Start_Key, Battle_Time, Free_Enter_Limit, Banner_Address, Map_Key)
};

NAMED_ENUM(WorldBossAttackEnum, None, Stun)

// One step of what he does again and again.
struct WorldBossPatternInfo {
  std::string Animation_Trigger_Name;
  std::string Next_Pattern_Key;  // without one he has done with it
  float Play_Seconds = 0;        // after any attack
  float Warning_Seconds = 0;     // above 0: he marks the ground, and strikes there when they are over
  WorldBossAttackEnum Attack_Type = WorldBossAttackEnum::None;
  RECORD_FIELDS(Animation_Trigger_Name, Next_Pattern_Key, Play_Seconds, Warning_Seconds, Attack_Type)
};

struct WorldBossRewardInfo {
  std::string Reward_Pack_Key;
  int Rank_Min = 0, Rank_Max = 0;  // both count
  RECORD_FIELDS(Reward_Pack_Key, Rank_Min, Rank_Max)
};

struct WorldBossSTO : Table<WorldBossSTO> {
  static constexpr std::string_view kName = "WorldBossSTO";
  OrderedMap<std::string, WorldBossInfo> InfoDic;  // the first one is played
  OrderedMap<std::string, WorldBossPatternInfo> PatternInfoDic;
  OrderedMap<std::string, WorldBossRewardInfo> RewardInfoDic;
  RECORD_FIELDS(InfoDic, PatternInfoDic, RewardInfoDic)
};

}  // namespace Tessera
