// The boss of the whole world.
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

struct WorldBossInfo {
  int Season_Out_Start_Week_Type = 0;  // the weekday on which the season closes, 0 is Sunday
  std::string Season_Out_Start_Time;   // of day
  int Season_Out_Duration_Hour = 0;    // until the next one opens
  std::string Boss_Key;
  float Boss_Size = 0;
  float Battle_Time = 0;
  int Free_Enter_Limit = 0;  // fights a day
  std::string Banner_Address;
  std::string Map_Key;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Boss_Key,
                Boss_Size, Battle_Time, Free_Enter_Limit, Banner_Address, Map_Key)
};

}  // namespace Tessera
