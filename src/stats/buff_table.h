// The tables of blessings and of the possible contents of hidden gifts.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "stats/stat_data.h"

namespace Tessera {

struct BuffInfo {
  std::string Name_Language_Key, Desc_Language_Key;
  StatEnum Stat_Type = StatEnum::None;  // a different one for each blessing
  double Buff_Get_Per = 0;
  float Duration_Time = 0;  // seconds
  int Daily_Limit = 0;
  std::string Icon_Resources_Address;
  RECORD_FIELDS(Name_Language_Key, Desc_Language_Key, Stat_Type, Buff_Get_Per, Duration_Time, Daily_Limit,
                Icon_Resources_Address)
};

struct BuffHiddenInfo {
  std::string Pack_Key;
  float Appear_Rate = 0;  // weight in the random choice
  RECORD_FIELDS(Pack_Key, Appear_Rate)
};

struct BuffSTO : Table<BuffSTO> {
  static constexpr std::string_view kName = "BuffSTO";
  OrderedMap<std::string, BuffInfo> BuffInfoDic;
  OrderedMap<std::string, BuffHiddenInfo> BuffHiddenInfoDic;
  RECORD_FIELDS(BuffInfoDic, BuffHiddenInfoDic)
};

}  // namespace Tessera
