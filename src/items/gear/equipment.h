// The player's weapons, armour, gloves and helmets. Every piece in the table has an inventory entry from the
// start, even if the player doesn't own the piece. One of each kind can be equipped.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/gear/equipment_table.h"

namespace Tessera {

// Returns the kind of equipment whose name the key contains, or None. Meant for the keys of pieces and summon
// pools, but keys of weapon skins, partners' weapons and some boxes also contain such a name.
ItemTypeEnum EquipmentTypeOf(std::string_view itemKey);

namespace ItemEquipmentSystem {
// --- The table

// Returns nullptr and reports an error if the piece is unknown.
const EquipmentInfo* GetEquipInfo(std::string_view itemKey);
// Returns the key of the piece into which copies of this piece merge. Empty if there is none.
std::string GetNextItemKey(std::string_view itemKey);
// Whether a piece of this level has to be enchanted before it can reach the next level.
bool IsEnchantLevelNow(int level);

// --- Entries

ItemInventoryData* GetEquipInventoryData(std::string_view itemKey);
void SetEquipItemUse(std::string_view itemKey, int64_t amount);
// Adds copies. Returns true if the player never had the piece before.
bool SetEquipItemGet(std::string_view itemKey, int64_t amount);
int64_t GetEquipHaveItemAmount(std::string_view itemKey);
bool IsGet(std::string_view itemKey);
bool IsEquip(std::string_view itemKey);
bool IsMax(std::string_view itemKey);
bool IsEnchantClear(std::string_view itemKey);  // already enchanted at its current level
int GetEquipItemEnchantLevel(std::string_view itemKey);
void OnSetSlotLock(std::string_view itemKey);

// --- Equipped pieces

std::string GetEquipWeaponKey();
std::string GetEquipArmorKey();
std::string GetEquipGloveKey();
std::string GetEquipHelmetKey();
// Returns the weapon that the hero visibly holds: the equipped weapon skin or, without one, the weapon.
std::string GetEquipSkinWeaponOrWeaponKey();
int GetEquipWeaponIndexNo();
// Returns the picture of a weapon, a weapon skin or a partner's weapon in the hand.
std::string GetWeaponIcon(std::string_view itemKey);
}  // namespace ItemEquipmentSystem

// Equips a piece. Call both functions with its key: OnEquipClear takes off the equipped piece of the same
// kind, then OnEquip puts on the new one.
namespace ItemWeaponEquipSystem {
void OnEquipClear(std::string_view itemKey);
void OnEquip(std::string_view itemKey);
}  // namespace ItemWeaponEquipSystem

namespace EquipmentInventoryRecordSystem {
// Returns 0 if the player doesn't own the piece.
int GetEquipItemLevel(std::string_view itemKey);
}  // namespace EquipmentInventoryRecordSystem

}  // namespace Tessera
