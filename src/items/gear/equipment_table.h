// Weapons, armour, gloves and helmets. Each kind has 28 pieces: seven grades with one to four stars.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "growth/collection/set_table.h"
#include "items/item_records.h"
#include "stats/stat_data.h"

namespace Tessera {

struct EquipmentInfo {
  int Index_No = 0;               // copies merge into the piece with the next number
  int64_t Merge_Need_Amount = 1;  // copies that each merge uses up
  std::string Upgrade_Use_Item;   // item with which the player pays for a level
  float Upgrade_Per = 0;          // exponent in the price of a level
  int Upgrade_Max_Level = 0;
  std::string Sprite_Address;      // picture in the hero's hand
  std::string Equip_Stat_Key;      // stat rows that count while the piece is equipped
  std::string Endowment_Stat_Key;  // stat rows that count once the player owns the piece
  RECORD_FIELDS(Index_No, Merge_Need_Amount, Upgrade_Use_Item, Upgrade_Per, Upgrade_Max_Level, Sprite_Address,
                Equip_Stat_Key, Endowment_Stat_Key)
};

// The enchantment that a piece of a certain level needs before it can reach the next level.
struct EquipmentEnchantInfo {
  std::string Need_Enchant_Item_Key;
  int64_t Need_Enchant_Item_Amount = 0;
  float Enchant_Chance = 0;
  float Upgrade_Per = 0;  // bonus on the piece's stats, replaced by that of the next enchantment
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
