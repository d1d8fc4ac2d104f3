// Items that the player owns, receives or spends.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

// The type of an item. It decides which inventory holds the item. Saved as a number, so add new types at the
// end.
NAMED_ENUM(ItemTypeEnum, None, Inventory, Point, Weapon, Armor, Glove, Helmet, Artifact, ActiveSkill,
           PassiveSkill, Skin, WeaponSkin, RandomBox, EnchantStone, MonsterMaterial, Collection, Pet,
           SkillStone, Calculate, PetFairy, Partner, PartnerWeapon, PartnerSkill)

// An entry of an inventory, a reward or a price. During play, entries of inventory dictionaries are never
// removed or replaced, so references to them stay valid.
struct ItemInventoryData {
  std::string ItemKey;
  int ItemId = 0;  // distinguishes fairies with the same key
  ItemTypeEnum ItemType = ItemTypeEnum::None;
  bool IsGet = false;  // the player had it at least once; for skills: learned
  int64_t Amount = 0;
  int Level = 0;
  int EnchantLevel = 0;
  int ClassLevel = 0;
  int TierLevel = 0;
  bool IsEquip = false;
  bool IsLock = false;
  float DropChance = 0;  // the chance to get the item, see ItemDropChanceSystem
  RECORD_FIELDS(ItemKey, ItemId, ItemType, IsGet, Amount, Level, EnchantLevel, ClassLevel, TierLevel, IsEquip,
                IsLock, DropChance)
};

// Items with their amounts, such as rewards or a price.
using ItemList = std::vector<ItemInventoryData>;

}  // namespace Tessera
