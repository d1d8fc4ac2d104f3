// The dice boards of the event table, and the cells that they share.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

NAMED_ENUM(DiceMarbleCellEnum, Start, None)

struct DiceMarbleInfo {
  DateTime Start_Date_UTC_Time;
  DateTime End_Date_UTC_Time;
  std::string Need_Item_Key;  // what a throw costs
  int64_t Need_Item_Amount = 0;
  std::vector<double> Dice_Number_Rates;   // relative chances of the faces 1 to 6
  std::string Start_Pass_Reward_Pack_Key;  // reward for each completed lap
  RECORD_FIELDS(Start_Date_UTC_Time, End_Date_UTC_Time, Need_Item_Key, Need_Item_Amount, Dice_Number_Rates,
                Start_Pass_Reward_Pack_Key)
};

struct DiceMarbleCellInfo {
  int Cell_Number = 0;
  std::string Reward_Item_Pack_Key;
  DiceMarbleCellEnum Cell_Type = DiceMarbleCellEnum::None;
  RECORD_FIELDS(Cell_Number, Reward_Item_Pack_Key, Cell_Type)
};

}  // namespace Tessera
