// Tables of pets: kinds, the effects of their classes, recipes and the food roulette.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct PetInfo {
  int Max_Class_Level = 0;
  int Max_Level = 0;
  std::string Pet_Equip_Stat_Key;
  float Pet_Size = 1;
  std::string Class_1_Profile_Address, Class_3_Profile_Address;
  std::string Class_1_Animation_Idle_Address, Class_1_Animation_Move_Address;
  std::string Class_3_Animation_Idle_Address, Class_3_Animation_Move_Address;
  RECORD_FIELDS(Max_Class_Level, Max_Level, Pet_Equip_Stat_Key, Pet_Size, Class_1_Profile_Address,
                Class_3_Profile_Address, Class_1_Animation_Idle_Address, Class_1_Animation_Move_Address,
                Class_3_Animation_Idle_Address, Class_3_Animation_Move_Address)
};

struct PetMakerInfo {
  std::string Recipe_Pack_Key;
  std::string Make_Item_Key;
  int64_t Make_Amount = 0;
  bool Is_Once = false;  // can't be made again while the player has it
  RECORD_FIELDS(Recipe_Pack_Key, Make_Item_Key, Make_Amount, Is_Once)
};

struct PetUpgradeRowData {
  std::string Pet_Info_Key;
  std::string Pet_Endowment_Stat_Key;
  int Class_Level = 0;
  int Level_Max = 0;
  std::string Level_Up_Need_Item;
  int64_t Level_Up_Need_Item_Amount = 0;
  std::string Class_Up_Need_Item;
  int64_t Class_Up_Need_Item_Amount = 0;
  RECORD_FIELDS(Pet_Info_Key, Pet_Endowment_Stat_Key, Class_Level, Level_Max, Level_Up_Need_Item,
                Level_Up_Need_Item_Amount, Class_Up_Need_Item, Class_Up_Need_Item_Amount)
};

struct PetRouletteInfo {
  std::string Need_Item_Key;
  int64_t Need_Item_Amount = 0;
  std::vector<std::string> Roulette_Item_Keys;
  RECORD_FIELDS(Need_Item_Key, Need_Item_Amount, Roulette_Item_Keys)
};

struct PetRouletteRewardRowData {
  std::vector<std::string> Roulette_Spin_Keys;  // symbols on which the reels stop if the play wins
  std::string Reward_Item_Key;
  int64_t Reward_Item_Amount = 0;  // 0 if the play wins nothing
  float Select_Rate = 0;
  RECORD_FIELDS(Roulette_Spin_Keys, Reward_Item_Key, Reward_Item_Amount, Select_Rate)
};

struct PetSTO : Table<PetSTO> {
  static constexpr std::string_view kName = "PetSTO";
  OrderedMap<std::string, PetInfo> PetInfoDic;
  OrderedMap<std::string, PetMakerInfo> PetMakerInfoDic;
  std::vector<PetUpgradeRowData> PetUpgradeList;
  OrderedMap<std::string, PetRouletteInfo> PetRouletteInfoDic;
  std::vector<PetRouletteRewardRowData> PetRouletteRewardList;
  RECORD_FIELDS(PetInfoDic, PetMakerInfoDic, PetUpgradeList, PetRouletteInfoDic, PetRouletteRewardList)
};

}  // namespace Tessera
