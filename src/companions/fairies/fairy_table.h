// Tables of fairies: their kinds and tiers, and the prices and chances of summons.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct PetFairyInfo {
  int Pet_Tier_Start = 6;  // 6 is the lowest tier, 1 the highest
  int Sort_Index = 0;
  int Pet_Tier_Max = 1;
  int Elemental_Type = 0;  // the fairy's family (ElementalEnum); 0 for none
  std::string Need_Level_Up_Base_Pack_Key;
  float Level_Up_Pow_Per = 0;
  float Get_Rate = 0;
  std::string Recipe_Base_Pack_Key;  // items that dismantling yields at level 1
  std::string Equipment_Stat_Key;
  std::string Idle_Animation_Address, Move_Animation_Address;
  std::string Full_Profile_Address;
  float Pet_Size = 1;
  RECORD_FIELDS(Pet_Tier_Start, Sort_Index, Pet_Tier_Max, Elemental_Type, Need_Level_Up_Base_Pack_Key,
                Level_Up_Pow_Per, Get_Rate, Recipe_Base_Pack_Key, Equipment_Stat_Key, Idle_Animation_Address,
                Move_Animation_Address, Full_Profile_Address, Pet_Size)
};

struct PetFairyTierInfo {
  int Tier_Level = 0;
  int Max_Upgrade_Level = 0;
  int Max_Enchant_Level = 0;
  std::string Enchant_Stat_Key;
  std::string Promote_Stat_Key;
  std::string Background_Address;
  RECORD_FIELDS(Tier_Level, Max_Upgrade_Level, Max_Enchant_Level, Enchant_Stat_Key, Promote_Stat_Key,
                Background_Address)
};

struct PetFairyGachaInfo {
  std::string Gacha_Need_Item_Key;
  int64_t Gacha_Need_Item_Amount = 0;
  RECORD_FIELDS(Gacha_Need_Item_Key, Gacha_Need_Item_Amount)
};

struct PetFairyDiaGachaRateData {
  std::string Fairy_Key;
  float Get_Rate = 0;
  RECORD_FIELDS(Fairy_Key, Get_Rate)
};

struct PetFairySTO : Table<PetFairySTO> {
  static constexpr std::string_view kName = "PetFairySTO";
  OrderedMap<std::string, PetFairyInfo> PetFairyInfoDic;
  OrderedMap<std::string, PetFairyTierInfo> PetFairyTierInfoDic;
  OrderedMap<std::string, PetFairyGachaInfo> PetFairyGachaInfoDic;
  std::vector<PetFairyDiaGachaRateData> PetFairyDiaGachaRateList;
  RECORD_FIELDS(PetFairyInfoDic, PetFairyTierInfoDic, PetFairyGachaInfoDic, PetFairyDiaGachaRateList)
};

}  // namespace Tessera
