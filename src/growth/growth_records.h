// What the player has grown: abilities, class cards and collections.
#pragma once

#include <optional>
#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// Saved by number: new ones go to the end.
NAMED_ENUM(AbilityInventoryEnum, Gold, StatPoint)

struct AbilityInventoryData {
  std::string AbilityKey;
  AbilityInventoryEnum AbilityInventoryType = AbilityInventoryEnum::Gold;
  int Level = 0;
  RECORD_FIELDS(AbilityKey, AbilityInventoryType, Level)
};

// --- Class cards

struct ClassCardRowData {
  int ClassLevel = 0;       // the grade that opens the slot
  bool IsUse = false;       // a stat was rolled
  std::string CardStatKey;  // empty before the first roll
  double StatValue = 0;
  bool IsLock = false;  // rerolls leave it alone
  int SetCount = 0;
  RECORD_FIELDS(ClassLevel, IsUse, CardStatKey, StatValue, IsLock, SetCount)
};

struct ClassCardPresetData {
  int PrisetNo = 0;
  OrderedMap<int, ClassCardRowData> ClassCardDataDic;  // by the grade that opens the slot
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
