// Weapons, armour, gloves and helmets: 28 pieces each, from grade to grade through four stars.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "items/item_records.h"
#include "stats/stat_data.h"

namespace Tessera {

struct EquipmentInfo {
  int Index_No = 0;               // the piece after it has the next number
  int64_t Merge_Need_Amount = 1;  // copies that make one of the next piece
  std::string Upgrade_Use_Item;   // pays for levels
  float Upgrade_Per = 0;          // how steeply the price of a level grows
  int Upgrade_Max_Level = 0;
  std::string Sprite_Address;      // in the hero's hand
  std::string Equip_Stat_Key;      // rows of the stat table, while worn
  std::string Endowment_Stat_Key;  // and from the day it is owned
  RECORD_FIELDS(Index_No, Merge_Need_Amount, Upgrade_Use_Item, Upgrade_Per, Upgrade_Max_Level, Sprite_Address,
                Equip_Stat_Key, Endowment_Stat_Key)
};

// A level that a piece passes only by being enchanted.
struct EquipmentEnchantInfo {
  std::string Need_Enchant_Item_Key;
  int64_t Need_Enchant_Item_Amount = 0;
  float Enchant_Chance = 0;
  float Upgrade_Per = 0;  // more on all values of the piece, until the next such level
  RECORD_FIELDS(Need_Enchant_Item_Key, Need_Enchant_Item_Amount, Enchant_Chance, Upgrade_Per)
};

// Pieces that add a stat together, the more the higher all of them are.
struct EquipmentCollectionInfo {
  ItemTypeEnum Equipment_Item_Type = ItemTypeEnum::None;
  std::string Name_Language_Key;
  std::string Effect_Language_Key;  // {0} is the present value, {1} the next
  std::vector<std::string> Collection_Item_Keys;
  StatEnum Stat_Type = StatEnum::None;
  int Start_Level = 0;        // of every piece, for the first level of the set
  int Level_Section = 0;      // further levels need this many times the present one
  int Section_Level_Max = 0;  // of the set
  double Upgrade_Start = 0;
  double Upgrade_Per = 0;
  RECORD_FIELDS(Equipment_Item_Type, Name_Language_Key, Effect_Language_Key, Collection_Item_Keys, Stat_Type,
                Start_Level, Level_Section, Section_Level_Max, Upgrade_Start, Upgrade_Per)
};

struct EquipmentSTO : Table<EquipmentSTO> {
  static constexpr std::string_view kName = "EquipmentSTO";
  OrderedMap<std::string, EquipmentInfo> WeaponDic;
  OrderedMap<std::string, EquipmentInfo> ArmorDic;
  OrderedMap<std::string, EquipmentInfo> GloveDic;
  OrderedMap<std::string, EquipmentInfo> HelmetDic;
  OrderedMap<int, EquipmentEnchantInfo> EnchantInfoDic;  // by level, ascending
  OrderedMap<std::string, EquipmentCollectionInfo> EquipmentCollectionInfoDic;
  RECORD_FIELDS(WeaponDic, ArmorDic, GloveDic, HelmetDic, EnchantInfoDic, EquipmentCollectionInfoDic)
};

}  // namespace Tessera
