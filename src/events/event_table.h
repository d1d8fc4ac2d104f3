// The events that run for a while, by the date at which they do.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

// A window, in the device's local time, in which more is earned.
struct HotTimeInfo {
  DateTime Start_Date_Time;
  DateTime End_Date_Time;
  double Get_Gold_Per = 0;
  double Get_Exp_Per = 0;
  std::string Reward_Pack_Key;  // the gift of the window
  RECORD_FIELDS(Start_Date_Time, End_Date_Time, Get_Gold_Per, Get_Exp_Per, Reward_Pack_Key)
};

struct EventSTO : Table<EventSTO> {
  static constexpr std::string_view kName = "EventSTO";
  OrderedMap<std::string, HotTimeInfo> HotTimeInfoDic;
  RECORD_FIELDS(HotTimeInfoDic)
};

}  // namespace Tessera
