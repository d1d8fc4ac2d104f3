// Tables of skins, weapon skins and the tailor's recipes. Skins are the player's costumes and the looks of
// partners.
#pragma once

#include <cstdint>
#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(InventoryShowEnum, Show, None)
NAMED_ENUM(SkinWeaponPayEnum, Cash, Diamond, Maker, None)
NAMED_ENUM(SkinExpressionEnum, None, Fun, Smile, Angry, Sad, Derision, Attack)
NAMED_ENUM(SkinPartsEnum, Parts_Tail, Parts_Back, Parts_Back_2, Parts_Body, Parts_BodyArmor, Parts_Hair,
           Parts_Head, Parts_Eyes, Parts_Glasses, Parts_L_Arm, Parts_LCArm, Parts_L_Weapon, Parts_L_Shield,
           Parts_R_Arm, Parts_RCArm, Parts_R_Weapon, Parts_R_Shield, Parts_R_Foot, Parts_L_Foot)

// A skin, with the paths of the pictures for the parts of a figure. A part with an empty path isn't shown.
// The paths for weapons and shields aren't used.
struct SkinInfo {
  std::string Shop_Key;  // the shop's row that sells it; empty if it isn't sold
  int Index_No = 0;  // its number in the profile text that describes a player's look; 0 is the default skin
  InventoryShowEnum Inventory_Show_Type = InventoryShowEnum::Show;
  std::string Stat_Key;  // stats for owning it
  std::string Parts_Tail, Parts_Back, Parts_Back_2, Parts_Body, Parts_BodyArmor, Parts_Hair, Parts_Head,
      Parts_Eyes, Parts_Glasses, Parts_L_Arm, Parts_LCArm, Parts_L_Weapon, Parts_L_Shield, Parts_R_Arm,
      Parts_RCArm, Parts_R_Weapon, Parts_R_Shield, Parts_R_Foot, Parts_L_Foot;
  std::string Expression_Attack, Expression_Fun, Expression_Smile, Expression_Angry, Expression_Sad,
      Expression_Derision;  // pictures of the eyes; the last one isn't used
  RECORD_FIELDS(Shop_Key, Index_No, Inventory_Show_Type, Stat_Key, Parts_Tail, Parts_Back, Parts_Back_2,
                Parts_Body, Parts_BodyArmor, Parts_Hair, Parts_Head, Parts_Eyes, Parts_Glasses, Parts_L_Arm,
                Parts_LCArm, Parts_L_Weapon, Parts_L_Shield, Parts_R_Arm, Parts_RCArm, Parts_R_Weapon,
                Parts_R_Shield, Parts_R_Foot, Parts_L_Foot, Expression_Attack, Expression_Fun,
                Expression_Smile, Expression_Angry, Expression_Sad, Expression_Derision)
};

struct SkinWeaponInfo {
  int Index_No = 0;  // not used: a player's profile stores the number of his ordinary weapon instead
  std::string Shop_Key;
  std::string Stat_Key;
  SkinWeaponPayEnum Pay_Type = SkinWeaponPayEnum::None;
  // Level_Condition and Maker_Recipe_Pack_Key aren't used: the game reads both values from SkinMakerInfoDic.
  int Level_Condition = 0;
  std::string Maker_Recipe_Pack_Key;
  uint64_t Diamond_Amount = 0;
  std::string Sprite_Address;
  RECORD_FIELDS(Index_No, Shop_Key, Stat_Key, Pay_Type, Level_Condition, Maker_Recipe_Pack_Key,
                Diamond_Amount, Sprite_Address)
};

// A skin or weapon skin that the tailor makes.
struct SkinMakerInfo {
  int Level_Condition = 0;
  std::string Recipe_Pack_Key;  // the materials
  RECORD_FIELDS(Level_Condition, Recipe_Pack_Key)
};

// The gear screen lists costumes and weapon skins in the order of their rows.
struct SkinSTO : Table<SkinSTO> {
  static constexpr std::string_view kName = "SkinSTO";
  OrderedMap<std::string, SkinInfo> SkinDic;
  OrderedMap<std::string, SkinInfo> PartnerSkinDic;
  OrderedMap<std::string, SkinMakerInfo> SkinMakerInfoDic;
  OrderedMap<std::string, SkinWeaponInfo> SkinWeaponInfoDic;
  RECORD_FIELDS(SkinDic, PartnerSkinDic, SkinMakerInfoDic, SkinWeaponInfoDic)
};

}  // namespace Tessera
