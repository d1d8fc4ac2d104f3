// The items of the game, and packs of them, which are used as rewards, goods and prices.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "items/item_records.h"

namespace Tessera {

NAMED_ENUM(ItemUseEnum, None, Consume)

struct ItemInfo {
  int Sort_Index = 0;
  std::string Name_Language_Key, Desc_Language_Key;
  ItemTypeEnum Item_Type = ItemTypeEnum::None;
  ItemUseEnum Item_Use_Type = ItemUseEnum::None;  // Consume: listed on the tab for consumables
  std::string Icon_Resources_Address;
  int Grade = 0;  // 1 to 7
  int Star = 0;   // 0 to 4
  RECORD_FIELDS(Sort_Index, Name_Language_Key, Desc_Language_Key, Item_Type, Item_Use_Type,
                Icon_Resources_Address, Grade, Star)
};

struct ItemPackRowData {
  std::string Item_Key;
  int64_t Item_Amount = 1;
  float Drop_Chance = 1;
  RECORD_FIELDS(Item_Key, Item_Amount, Drop_Chance)
};

NAMED_ENUM(ItemHistoryEnum, FirstIdleRewardExcept)

// A rule that applies to an item only once per player, see ItemHistorySystem.
struct ItemHistoryRowData {
  std::string Item_Key;
  ItemHistoryEnum Item_History_Type = ItemHistoryEnum::FirstIdleRewardExcept;
  RECORD_FIELDS(Item_Key, Item_History_Type)
};

struct ItemSTO : Table<ItemSTO> {
  static constexpr std::string_view kName = "ItemSTO";
  OrderedMap<std::string, ItemInfo> Dic;
  OrderedMap<std::string, std::vector<ItemPackRowData>> ItemPackDic;  // no pack is empty
  OrderedMap<int, ItemHistoryRowData> ItemHistoryDic;                 // the keys are saved: don't change them
  RECORD_FIELDS(Dic, ItemPackDic, ItemHistoryDic)
};

}  // namespace Tessera
