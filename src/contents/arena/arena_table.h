// The season of duels, and what its last places earn.
#pragma once

#include <cstdint>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct ArenaInfo {
  int Season_Out_Start_Week_Type = 0;  // the weekday on which the season closes, 0 is Sunday
  std::string Season_Out_Start_Time;   // of day
  int Season_Out_Duration_Hour = 0;    // until the next one opens
  float Battle_Time = 0;
  std::string Map_Key;
  std::string Reset_Need_Item_Key;  // for other opponents
  int64_t Reset_Need_Item_Amount = 0;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Battle_Time,
                Map_Key, Reset_Need_Item_Key, Reset_Need_Item_Amount)
};

struct ArenaRewardInfo {
  int Ranking_Start = 0;  // both places included
  int Ranking_End = 0;
  std::string Reward_Item_Pack_Key;
  std::string Post_Title_Language_Key;
  std::string Name_Language_Key;
  RECORD_FIELDS(Ranking_Start, Ranking_End, Reward_Item_Pack_Key, Post_Title_Language_Key, Name_Language_Key)
};

}  // namespace Tessera
