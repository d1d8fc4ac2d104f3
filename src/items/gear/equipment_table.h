// Weapons, armour, gloves and helmets: 28 pieces each, from grade to grade through four stars.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "growth/collection/set_info.h"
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
