// Counters of the partner summon and the strength of the partners at the player's side.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

struct PetSummonCountRowData {
  std::string SummonKey;
  int SummonCount = 0;
  int AdSummonCount = 0;         // today
  DateTime AdSummonEndDateTime;  // server time at which the next advertisement draw may start
  RECORD_FIELDS(SummonKey, SummonCount, AdSummonCount, AdSummonEndDateTime)
};

// Lasts as long as the game runs.
struct PartnerContainerData {
  OrderedMap<std::string, double> EquipPartnerBattlePowerDic;  // by partner key
};

}  // namespace Tessera
