// The summon pools: prices, the chances of each grade and star, and the rewards for a pool's levels.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "items/item_records.h"

namespace Tessera {

struct ItemGachaInfo {
  std::string Name_Language_Key;
  std::string Level_Language_Key;  // {0} is the level
  std::string Gacha_Icon_Address;
  std::string Gacha_Hall_Address;  // background of the pool's card
  std::string Gacha_Need_Item_Key;
  int64_t Gacha_Type_1_Need_Item_Amount = 0;
  int Gacha_Type_1_Get_Item_Amount = 0;
  int64_t Gacha_Type_2_Need_Item_Amount = 0;
  int Gacha_Type_2_Get_Item_Amount = 0;
  int64_t Gacha_Type_3_Need_Item_Amount = 0;
  int Gacha_Type_3_Get_Item_Amount = 0;
  // Seconds between two free draws for watching an advertisement. Has to be less than an hour, because the
  // timer shows no hours.
  float Ad_Show_Cool_Time = 0;
  int Ad_Daily_Show_Limit = 0;
  std::string Help_Language_Key;
  RECORD_FIELDS(Name_Language_Key, Level_Language_Key, Gacha_Icon_Address, Gacha_Hall_Address,
                Gacha_Need_Item_Key, Gacha_Type_1_Need_Item_Amount, Gacha_Type_1_Get_Item_Amount,
                Gacha_Type_2_Need_Item_Amount, Gacha_Type_2_Get_Item_Amount, Gacha_Type_3_Need_Item_Amount,
                Gacha_Type_3_Get_Item_Amount, Ad_Show_Cool_Time, Ad_Daily_Show_Limit, Help_Language_Key)
};

// One level of a pool. It applies while the number of items drawn from the pool is within the range.
struct ItemGachaRateData {
  std::string Gacha_Info_Key;
  int Level = 0;
  int Count_Range_Start = 0;
  int Count_Range_End = 0;
  std::vector<double> Grade_Rates;  // weights, from grade 1 on; nothing above grade 6 is summoned
  std::vector<double> Star_Rates;
  RECORD_FIELDS(Gacha_Info_Key, Level, Count_Range_Start, Count_Range_End, Grade_Rates, Star_Rates)
};

struct ItemGachaLevelRewardInfo {
  std::string Gacha_Info_Key;
  int Level = 0;
  std::string Reward_Item_Pack_Key;
  RECORD_FIELDS(Gacha_Info_Key, Level, Reward_Item_Pack_Key)
};

struct ItemGachaSTO : Table<ItemGachaSTO> {
  static constexpr std::string_view kName = "ItemGachaSTO";
  OrderedMap<std::string, ItemGachaInfo> InfoDic;  // in the order in which the player sees them
  std::vector<ItemGachaRateData> RateDatas;
  // Players' documents contain the keys of claimed rewards, so don't change the keys.
  OrderedMap<std::string, ItemGachaLevelRewardInfo> LevelRewardInfoDic;
  RECORD_FIELDS(InfoDic, RateDatas, LevelRewardInfoDic)
};

}  // namespace Tessera
