// The tables of the collection: materials that monsters drop, and the products that the player makes.
#pragma once

#include <cstdint>
#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "stats/stat_data.h"

namespace Tessera {

struct CollectionMaterialInfo {
  int Collection_Max_Level = 0;
  uint64_t Upgrade_Need_Amount_Start = 0;
  float Upgrade_Pow_Item_Per = 0;
  float Upgrade_Pow_Stat_Per = 0;
  std::string Stat_Desc_Language_Key;
  StatEnum Upgrade_Stat_Type = StatEnum::None;
  float Upgrade_Stat_Per = 0;
  std::string Drop_Monster_Key;
  RECORD_FIELDS(Collection_Max_Level, Upgrade_Need_Amount_Start, Upgrade_Pow_Item_Per, Upgrade_Pow_Stat_Per,
                Stat_Desc_Language_Key, Upgrade_Stat_Type, Upgrade_Stat_Per, Drop_Monster_Key)
};

struct CollectionProductInfo {
  std::string Product_Stat_Key;
  std::string Recipe_Pack_Key;
  int Max_Level = 0;
  std::string Stat_Desc_Language_Key;
  RECORD_FIELDS(Product_Stat_Key, Recipe_Pack_Key, Max_Level, Stat_Desc_Language_Key)
};

struct CollectionInventoryProductInfo {
  int64_t Make_Amount = 0;
  std::string Recipe_Pack_Key;
  std::string Desc_Language_Key;
  RECORD_FIELDS(Make_Amount, Recipe_Pack_Key, Desc_Language_Key)
};

struct CollectionSTO : Table<CollectionSTO> {
  static constexpr std::string_view kName = "CollectionSTO";
  OrderedMap<std::string, CollectionMaterialInfo> CollectionMaterialInfoDic;
  OrderedMap<std::string, CollectionProductInfo> CollectionProductInfoDic;
  OrderedMap<std::string, CollectionInventoryProductInfo> CollectionInventoryProductInfoDic;
  RECORD_FIELDS(CollectionMaterialInfoDic, CollectionProductInfoDic, CollectionInventoryProductInfoDic)
};

}  // namespace Tessera
