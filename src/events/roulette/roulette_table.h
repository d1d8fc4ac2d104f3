// The roulette and the prize board of an event: the price of a play, and the slots.
#pragma once

#include <cstdint>
#include <string>

#include "engine/date_time.h"
#include "engine/record.h"

namespace Tessera {

struct RouletteInfo {
  std::string Title_Language_Key;
  std::string Banner_Address;
  DateTime Start_Date_Local_Time;
  DateTime End_Date_Local_Time;
  std::string Need_Item_Key;
  int64_t Need_Item_Amount = 0;
  RECORD_FIELDS(Title_Language_Key, Banner_Address, Start_Date_Local_Time, End_Date_Local_Time, Need_Item_Key,
                Need_Item_Amount)
};
using BoardRouletteInfo = RouletteInfo;

// A slot of the roulettes whose keys begin with `Roulette_Info_Key`.
struct RouletteRowData {
  std::string Roulette_Info_Key;
  int Slot_Index = 0;
  std::string Reward_Item_Key;
  int64_t Reward_Item_Amount = 0;
  double Select_Rate = 0;            // chance, relative to the other slots
  bool Is_Inventory_Overlap = true;  // if false, players who already have the item can't win it
  RECORD_FIELDS(Roulette_Info_Key, Slot_Index, Reward_Item_Key, Reward_Item_Amount, Select_Rate,
                Is_Inventory_Overlap)
};

struct BoardRouletteRewardInfo {
  int Slot_Index = 0;
  std::string Reward_Item_Key;
  int64_t Reward_Item_Amount = 0;
  double Select_Rate = 0;
  RECORD_FIELDS(Slot_Index, Reward_Item_Key, Reward_Item_Amount, Select_Rate)
};

}  // namespace Tessera
