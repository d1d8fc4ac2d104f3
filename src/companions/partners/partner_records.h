// The partners' numbered weapons, the counters of their summon, and their strength at the player's side.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// One numbered piece.
struct ItemSingleData {
  int ItemId = 0;
  std::string ItemKey;
  int Level = 0;
  RECORD_FIELDS(ItemId, ItemKey, Level)
};

// Who wears which numbered piece.
struct ItemEquipData {
  std::string OwnerItemKey;
  int EquipItemId = 0;
  std::string EquipItemKey;
  RECORD_FIELDS(OwnerItemKey, EquipItemId, EquipItemKey)
};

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
