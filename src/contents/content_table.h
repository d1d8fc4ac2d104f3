// The side contents as they stand in the table.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct DungeonInfo {
  int64_t Daily_Charge_Max_Point = 0;  // free entries a day
  RECORD_FIELDS(Daily_Charge_Max_Point)
};

struct ContentSTO : Table<ContentSTO> {
  static constexpr std::string_view kName = "ContentSTO";
  OrderedMap<std::string, DungeonInfo> DungeonInfoDic;
  RECORD_FIELDS(DungeonInfoDic)
};

}  // namespace Tessera
