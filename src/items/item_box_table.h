// The contents of boxes, and which boxes monsters drop.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

// One of these items is chosen at random. Entry i of Drop_Rates is the weight of item i.
struct ItemBoxRowData {
  std::vector<std::string> Box_Item_Keys;
  std::vector<double> Drop_Rates;
  RECORD_FIELDS(Box_Item_Keys, Drop_Rates)
};

struct ItemBoxDropRowData {
  std::string Drop_Item_Key;
  int64_t Drop_Item_Amount = 1;
  double Drop_Rate = 1;  // a weight
  RECORD_FIELDS(Drop_Item_Key, Drop_Item_Amount, Drop_Rate)
};

struct ItemBoxSTO : Table<ItemBoxSTO> {
  static constexpr std::string_view kName = "ItemBoxSTO";
  OrderedMap<std::string, ItemBoxRowData> ItemBoxDic;  // "Treasure_box": the boxes that monsters drop
  OrderedMap<std::string, std::vector<ItemBoxDropRowData>> ItemBoxDropDic;  // boxes that the player opens
  RECORD_FIELDS(ItemBoxDic, ItemBoxDropDic)
};

}  // namespace Tessera
