// Tables of partners: their strength relative to the hero's, their growth, their looks and their summons.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct PartnerInfo {
  int Upgrade_Max_Level = 0;
  // In the fight, a partner's damage and critical damage are these shares of the hero's hyper critical
  // damage.
  double Player_Damage_Start_Per = 0;
  double Player_Damage_Upgrade_Per = 0;  // for each level
  double Player_Critical_Attack_Start_Per = 0;
  double Player_Critical_Attack_Upgrade_Per = 0;
  std::string Skin_Key;
  std::string Stat_Key;  // stats that don't depend on the hero's, such as speed and critical chance
  // At the maximum level, `Max_Level_Merge_Need_Amount` copies become one copy of the next partner.
  std::string Max_Level_Merge_Item;  // the next partner; unused for the last one
  int64_t Max_Level_Merge_Need_Amount = 0;
  float Partner_Size = 1;
  std::string Weapon_Item_Key;
  RECORD_FIELDS(Upgrade_Max_Level, Player_Damage_Start_Per, Player_Damage_Upgrade_Per,
                Player_Critical_Attack_Start_Per, Player_Critical_Attack_Upgrade_Per, Skin_Key, Stat_Key,
                Max_Level_Merge_Item, Max_Level_Merge_Need_Amount, Partner_Size, Weapon_Item_Key)
};

struct PartnerLevelInfo {
  int64_t Merge_Need_Amount = 0;  // copies
  RECORD_FIELDS(Merge_Need_Amount)
};

struct PartnerSTO : Table<PartnerSTO> {
  static constexpr std::string_view kName = "PartnerSTO";
  OrderedMap<std::string, PartnerInfo> PartnerInfoDic;    // from the weakest to the strongest
  OrderedMap<int, PartnerLevelInfo> PartnerLevelInfoDic;  // by the level after the upgrade
  RECORD_FIELDS(PartnerInfoDic, PartnerLevelInfoDic)
};

struct PetSummonInfo {
  std::string Title_Language_Key;
  std::string Icon_Address;
  std::string Gacha_Need_Item_Key;
  int64_t Gacha_Need_Item_Amount = 0;  // for each partner
  int Type_Ad_Count = 0;               // partners per advertisement
  int Max_Ad_Count = 0;                // advertisements per day
  float Ad_Delay_Seconds = 0;
  int Type_1_Count = 0, Type_2_Count = 0, Type_3_Count = 0;  // the three sizes of a paid summon
  RECORD_FIELDS(Title_Language_Key, Icon_Address, Gacha_Need_Item_Key, Gacha_Need_Item_Amount, Type_Ad_Count,
                Max_Ad_Count, Ad_Delay_Seconds, Type_1_Count, Type_2_Count, Type_3_Count)
};

struct PetSummonRateListContainData {
  std::vector<std::string> GetItemKeyList;
  std::vector<double> RateList;  // weights, in the same order
  RECORD_FIELDS(GetItemKeyList, RateList)
};

struct PetSummonSettingData {
  std::string Banner_Address;
  std::string Need_First_Item_Key, Need_Second_Item_Key;  // items whose amounts the summon screen shows
  RECORD_FIELDS(Banner_Address, Need_First_Item_Key, Need_Second_Item_Key)
};

struct PetSummonSTO : Table<PetSummonSTO> {
  static constexpr std::string_view kName = "PetSummonSTO";
  OrderedMap<std::string, PetSummonInfo> PetSummonInfoDic;
  OrderedMap<std::string, PetSummonRateListContainData> PetSummonRateListDic;
  PetSummonSettingData PetSummonSettingUseData;
  RECORD_FIELDS(PetSummonInfoDic, PetSummonRateListDic, PetSummonSettingUseData)
};

}  // namespace Tessera
