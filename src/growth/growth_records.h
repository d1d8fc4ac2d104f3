// The saved levels and stats of abilities, class cards and collections.
#pragma once

#include <optional>
#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// Saved as a number, so add new values at the end.
NAMED_ENUM(AbilityInventoryEnum, Gold, StatPoint)

struct AbilityInventoryData {
  std::string AbilityKey;
  AbilityInventoryEnum AbilityInventoryType = AbilityInventoryEnum::Gold;
  int Level = 0;
  RECORD_FIELDS(AbilityKey, AbilityInventoryType, Level)
};

// --- Class cards

struct ClassCardRowData {
  int ClassLevel = 0;       // number of the class that opens the card
  bool IsUse = false;       // a stat was rolled
  std::string CardStatKey;  // empty before the first roll
  double StatValue = 0;
  bool IsLock = false;  // rerolls skip the card
  int SetCount = 0;
  RECORD_FIELDS(ClassLevel, IsUse, CardStatKey, StatValue, IsLock, SetCount)
};

struct ClassCardPresetData {
  int PrisetNo = 0;
  OrderedMap<int, ClassCardRowData> ClassCardDataDic;  // by ClassLevel
  RECORD_FIELDS(PrisetNo, ClassCardDataDic)
};

struct ClassCardPlayData {
  int UsePresetNo = 1;
  std::optional<OrderedMap<int, ClassCardPresetData>> ClassCardPresetDic;
  RECORD_FIELDS(UsePresetNo, ClassCardPresetDic)
};

// --- Collections

struct CollectionMaterialRowData {
  std::string ItemKey;
  int Level = 0;
  RECORD_FIELDS(ItemKey, Level)
};

struct CollectionPlayData {
  using Rows = std::optional<OrderedMap<std::string, CollectionMaterialRowData>>;
  Rows CollectionMaterialInventoryDic;
  Rows CollectionProductInventoryDic;
  Rows CollectionEquipmentDic;
  Rows CollectionSkillDic;
  RECORD_FIELDS(CollectionMaterialInventoryDic, CollectionProductInventoryDic, CollectionEquipmentDic,
                CollectionSkillDic)
};

}  // namespace Tessera
