// Rewards for each day of attendance. Events that return every month share their rows: Event_Key and Info_Key
// hold only the beginning of the events' keys, such as "Seven_Day_Attendance_".
#pragma once

#include <cstdint>
#include <string>

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

struct EventRotationAttendanceRowData {
  int Day = 0;
  std::string Reward_Item_Pack_Key;
  RECORD_FIELDS(Day, Reward_Item_Pack_Key)
};

struct EventSevenDayAttendanceRowData {
  std::string Event_Key;
  int Day = 0;
  std::string Reward_Item_Pack_Key;
  RECORD_FIELDS(Event_Key, Day, Reward_Item_Pack_Key)
};

using EventMonthAttendanceData = EventSevenDayAttendanceRowData;

NAMED_ENUM(EffectShowEnum, None, Show)

// A day of the attendance pass: the free reward, and the one for players who have bought the pass.
struct AttendancePassRewardData {
  std::string Info_Key;
  int Day = 0;
  std::string Free_Item_Key;
  int64_t Free_Item_Amount = 0;
  std::string Paid_Item_Key;
  int64_t Paid_Item_Amount = 0;
  EffectShowEnum Effect_Light = EffectShowEnum::None;
  RECORD_FIELDS(Info_Key, Day, Free_Item_Key, Free_Item_Amount, Paid_Item_Key, Paid_Item_Amount, Effect_Light)
};

}  // namespace Tessera
