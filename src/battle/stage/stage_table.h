// The tables of the main stage: its fifty steps (see stage_levels.h), the tiers and rewards of its ranking,
// the rewards that the player can buy (see quick_idle_reward.h), and event items.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

// One step of the main stage. Entry i of each of the five lists describes the same kind of monster.
struct StageInfo {
  int Stage_Step = 0;  // 1 to 50
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<std::string> Spawn_Monster_Stat_Keys;
  std::vector<int> Spawn_Monster_Counts;  // in each phase
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Monster_Reward_Pack_Keys;
  std::string Stage_Reward_Pack_Key;
  std::string Spawn_Boss_Key;  // appears in the last phase; empty for none
  std::string Spawn_Boss_Stat_Key;
  float Spawn_Boss_Size = 0;
  float Battle_Time = 0;  // seconds for the whole stage
  std::string Map_Key;
  RECORD_FIELDS(Stage_Step, Spawn_Monster_Keys, Spawn_Monster_Stat_Keys, Spawn_Monster_Counts,
                Spawn_Monster_Size, Monster_Reward_Pack_Keys, Stage_Reward_Pack_Key, Spawn_Boss_Key,
                Spawn_Boss_Stat_Key, Spawn_Boss_Size, Battle_Time, Map_Key)
};

// A tier of the stage ranking. Players on the stages Stage_Min to Stage_Max have a board of their own.
struct StageTierInfo {
  int Tier_Level = 0;  // 1 to 3
  int Stage_Min = 0, Stage_Max = 0;
  RECORD_FIELDS(Tier_Level, Stage_Min, Stage_Max)
};

// Daily reward for a range of ranks in a tier.
struct StageTierRewardInfo {
  std::string Reward_Pack_Key;
  int Tier_Level = 0;
  int Rank_Min = 0, Rank_Max = 0;
  RECORD_FIELDS(Reward_Pack_Key, Tier_Level, Rank_Min, Rank_Max)
};

struct StageQuickRewardInfo {
  int Target_Current_Count = 0;  // the row applies after this many rewards on a day
  int Reward_Minutes = 0;
  std::string Need_Item_Key;
  int64_t Need_Item_Amount = 0;
  RECORD_FIELDS(Target_Current_Count, Reward_Minutes, Need_Item_Key, Need_Item_Amount)
};

// An item that monsters drop during an event.
struct StageEventItemInfo {
  std::string Start_Utc_Date_Time, End_Utc_Date_Time;
  std::string Item_Key;
  int64_t Item_Amount = 0;
  float Drop_Chance = 0;
  RECORD_FIELDS(Start_Utc_Date_Time, End_Utc_Date_Time, Item_Key, Item_Amount, Drop_Chance)
};

struct StageSTO : Table<StageSTO> {
  static constexpr std::string_view kName = "StageSTO";
  OrderedMap<std::string, StageInfo> Dic;
  OrderedMap<std::string, StageTierInfo> StageTierInfoDic;  // key: name of the tier's ranking
  OrderedMap<std::string, StageTierRewardInfo> StageTierRewardInfoDic;
  OrderedMap<std::string, StageQuickRewardInfo> StageQuickRewardInfoDic;
  OrderedMap<std::string, StageEventItemInfo> StageEventItemInfoDic;
  RECORD_FIELDS(Dic, StageTierInfoDic, StageTierRewardInfoDic, StageQuickRewardInfoDic, StageEventItemInfoDic)
};

}  // namespace Tessera
