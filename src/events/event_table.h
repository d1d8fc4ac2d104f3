// The table of events: their dates, prices and rewards.
#pragma once

#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "events/attendance/attendance_table.h"
#include "events/dice/dice_table.h"
#include "events/exchange/exchange_table.h"
#include "events/novice/novice_table.h"
#include "events/roulette/roulette_table.h"

namespace Tessera {

NAMED_ENUM(EventEnum, Month_Attendance, Seven_Day_Attendance, Rotation_Attendance, Exchange, Attendance_Pass,
           Week_Attendance, Time_Attendance)

struct EventInfo {
  std::string Name_Language_Key;
  EventEnum Event_Type = EventEnum::Month_Attendance;
  DateTime Start_Date_UTC_Time;
  DateTime End_Date_UTC_Time;
  std::string Banner_Address;
  RECORD_FIELDS(Name_Language_Key, Event_Type, Start_Date_UTC_Time, End_Date_UTC_Time, Banner_Address)
};

// A period in which players earn more gold and experience. Its times are in the player's time zone.
struct HotTimeInfo {
  DateTime Start_Date_Time;
  DateTime End_Date_Time;
  double Get_Gold_Per = 0;
  double Get_Exp_Per = 0;
  std::string Reward_Pack_Key;  // gift that players can claim during the period
  RECORD_FIELDS(Start_Date_Time, End_Date_Time, Get_Gold_Per, Get_Exp_Per, Reward_Pack_Key)
};

struct EventSTO : Table<EventSTO> {
  static constexpr std::string_view kName = "EventSTO";
  OrderedMap<std::string, EventInfo> InfoDic;
  OrderedMap<std::string, HotTimeInfo> HotTimeInfoDic;
  std::vector<EventMonthAttendanceData> MonthAttendanceList;
  std::vector<EventRotationAttendanceRowData> RotationAttendanceList;
  std::vector<EventSevenDayAttendanceRowData> SevenDayAttendanceList;
  std::vector<AttendancePassRewardData> AttendancePassRewardList;
  OrderedMap<std::string, DiceMarbleInfo> DiceMarbleInfoDic;
  OrderedMap<std::string, DiceMarbleCellInfo> DiceMarbleCellInfoDic;  // in order; all dice events share them
  OrderedMap<std::string, ExchangeInfo> ExchangeInfoDic;
  OrderedMap<std::string, EventNoviceInfo> EventNoviceInfoDic;
  OrderedMap<std::string, EventNoviceConditionInfo> EventNoviceConditionInfoDic;
  int EventNoviceAllClearCount = 0;  // the event ends for a player who has claimed this many missions
  OrderedMap<std::string, RouletteInfo> RouletteInfoDic;
  std::vector<RouletteRowData> RouletteDataList;  // for each roulette, in the order of its slots
  OrderedMap<std::string, BoardRouletteInfo> BoardRouletteInfoDic;
  OrderedMap<std::string, BoardRouletteRewardInfo> BoardRouletteRewardInfoDic;  // the same for every board
  RECORD_FIELDS(InfoDic, HotTimeInfoDic, MonthAttendanceList, RotationAttendanceList, SevenDayAttendanceList,
                AttendancePassRewardList, DiceMarbleInfoDic, DiceMarbleCellInfoDic, ExchangeInfoDic,
                EventNoviceInfoDic, EventNoviceConditionInfoDic, EventNoviceAllClearCount, RouletteInfoDic,
                RouletteDataList, BoardRouletteInfoDic, BoardRouletteRewardInfoDic)
};

}  // namespace Tessera
