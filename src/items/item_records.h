// What the player holds, gets and pays.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

// What an item is. Decides the inventory that holds it. Saved by number: new ones go to the end.
NAMED_ENUM(ItemTypeEnum, None, Inventory, Point, Weapon, Armor, Glove, Helmet, Artifact, ActiveSkill,
           PassiveSkill, Skin, WeaponSkin, RandomBox, EnchantStone, MonsterMaterial, Collection, Pet,
           SkillStone, Calculate, PetFairy, Partner, PartnerWeapon, PartnerSkill)

// An entry of an inventory, or a line of a reward or a price. Inventory entries of dictionaries are never
// removed or replaced, so references to them may be kept.
struct ItemInventoryData {
  std::string ItemKey;
  int ItemId = 0;  // tells numbered pieces apart
  ItemTypeEnum ItemType = ItemTypeEnum::None;
  bool IsGet = false;  // was held at least once; of skills: was learned
  int64_t Amount = 0;
  int Level = 0;
  int EnchantLevel = 0;
  int ClassLevel = 0;
  int TierLevel = 0;
  bool IsEquip = false;
  bool IsLock = false;
  float DropChance = 0;  // of reward lists that aren't rolled yet
  RECORD_FIELDS(ItemKey, ItemId, ItemType, IsGet, Amount, Level, EnchantLevel, ClassLevel, TierLevel, IsEquip,
                IsLock, DropChance)
};

// Rewards, prices, what a draw gave.
using ItemList = std::vector<ItemInventoryData>;

}  // namespace Tessera
