// The rules of the arena, and the rewards for the final ranks of a season.
#pragma once

#include <cstdint>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct ArenaInfo {
  int Season_Out_Start_Week_Type = 0;  // weekday on which the season ends; 0 is Sunday
  std::string Season_Out_Start_Time;   // time of day when the season ends
  int Season_Out_Duration_Hour = 0;    // hours until the next season begins
  float Battle_Time = 0;
  std::string Map_Key;
  std::string Reset_Need_Item_Key;  // price of new opponents
  int64_t Reset_Need_Item_Amount = 0;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Battle_Time,
                Map_Key, Reset_Need_Item_Key, Reset_Need_Item_Amount)
};

struct ArenaRewardInfo {
  int Ranking_Start = 0;  // first and last rank that get the reward
  int Ranking_End = 0;
  std::string Reward_Item_Pack_Key;
  std::string Post_Title_Language_Key;
  std::string Name_Language_Key;
  RECORD_FIELDS(Ranking_Start, Ranking_End, Reward_Item_Pack_Key, Post_Title_Language_Key, Name_Language_Key)
};

}  // namespace Tessera
