// The offers of the exchange event, Marco's stall.
#pragma once

#include <cstdint>
#include <string>

#include "engine/record.h"

namespace Tessera {

struct ExchangeInfo {
  std::string Event_Key;  // offered while this event runs
  std::string Need_Item_Key;
  int64_t Need_Item_Amount = 0;
  std::string Reward_Item_Key;
  int64_t Reward_Item_Amount = 0;
  int Exchange_Limit = 0;
  RECORD_FIELDS(Event_Key, Need_Item_Key, Need_Item_Amount, Reward_Item_Key, Reward_Item_Amount,
                Exchange_Limit)
};

}  // namespace Tessera
