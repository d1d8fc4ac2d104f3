// Records of partners: their weapons, how often the player has summoned partners, and their battle power.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// A single weapon, identified by its id.
struct ItemSingleData {
  int ItemId = 0;
  std::string ItemKey;
  int Level = 0;
  RECORD_FIELDS(ItemId, ItemKey, Level)
};

// The link between a partner and the weapon he carries.
struct ItemEquipData {
  std::string OwnerItemKey;
  int EquipItemId = 0;
  std::string EquipItemKey;
  RECORD_FIELDS(OwnerItemKey, EquipItemId, EquipItemKey)
};

struct PetSummonCountRowData {
  std::string SummonKey;
  int SummonCount = 0;
  int AdSummonCount = 0;         // summons for advertisements today
  DateTime AdSummonEndDateTime;  // server time from which the next summon for an advertisement is possible
  RECORD_FIELDS(SummonKey, SummonCount, AdSummonCount, AdSummonEndDateTime)
};

// Data that isn't saved and lasts only while the game runs.
struct PartnerContainerData {
  OrderedMap<std::string, double> EquipPartnerBattlePowerDic;  // by partner key
};

}  // namespace Tessera
