// The player's saved progress in the events.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

struct AttendancePassClaimRecordRowData {
  std::string AttendancePassKey;
  int Day = 0;
  bool IsFreeClaim = false;
  bool IsPaidClaim = false;
  RECORD_FIELDS(AttendancePassKey, Day, IsFreeClaim, IsPaidClaim)
};

struct DiceMarblePlayRecordRowData {
  std::string EventKey;
  int PlayCount = 0;
  int StartPassCount = 0;
  int CurrentCellIndex = 1;
  RECORD_FIELDS(EventKey, PlayCount, StartPassCount, CurrentCellIndex)
};

// Fields that end in `Day` hold the number of the last claimed day. Dates kept as text are server dates,
// "yyyy-MM-dd".
struct EventData {
  int RotationAttendanceLastClaimDay = 0;
  DateTime RotationAttendanceLastClaimDate;  // server time
  std::string MonthAttendanceCurrentEventKey;
  int MonthAttendanceClaimLastDay = 0;
  std::string MonthAttendanceClaimLastDate;
  std::optional<std::vector<std::string>> UseCouponList;
  OrderedMap<std::string, std::vector<std::string>> SevenDayClaimDic;  // claim dates; key: the event
  std::optional<OrderedMap<std::string, int>> ExchangeRecordDic;
  std::string BoardRouletteEventKey;
  std::optional<std::vector<std::string>> BoardRouletteRewardGetList;
  OrderedMap<std::string, int> AttendancePassDayDic;
  std::vector<AttendancePassClaimRecordRowData> AttendancePassClaimList;
  std::string AttendanceLastCheckDate = "2000-01-01";
  bool IsAttendancePassErrorToUpdate = false;
  bool IsAttendancePassReset = false;
  std::vector<std::string> HotTimeGiftClaimList;
  std::vector<std::string> GameRecommendClaimList;
  std::vector<DiceMarblePlayRecordRowData> DiceMarblePlayRecordList;
  std::vector<std::string> EventNoviceClaimList;
  RECORD_FIELDS(RotationAttendanceLastClaimDay, RotationAttendanceLastClaimDate,
                MonthAttendanceCurrentEventKey, MonthAttendanceClaimLastDay, MonthAttendanceClaimLastDate,
                UseCouponList, SevenDayClaimDic, ExchangeRecordDic, BoardRouletteEventKey,
                BoardRouletteRewardGetList, AttendancePassDayDic, AttendancePassClaimList,
                AttendanceLastCheckDate, IsAttendancePassErrorToUpdate, IsAttendancePassReset,
                HotTimeGiftClaimList, GameRecommendClaimList, DiceMarblePlayRecordList, EventNoviceClaimList)
};

// Not saved: lasts only while the game runs.
struct EventContainer {
  bool IsHotTimeNow = false;
  DateTime HotTimeEndDateTime;  // local time
};

}  // namespace Tessera
