// What the player wears and owns of weapons, armour, gloves and helmets. Every piece of the table has an
// entry in the inventory from the first day; one of each kind is worn.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/gear/equipment_table.h"

namespace Tessera {

// Which of the four kinds a key names, be it a piece's own or that of a draw; None for all others.
ItemTypeEnum EquipmentTypeOf(std::string_view itemKey);

namespace ItemEquipmentSystem {
// --- The table

// nullptr and a report for an unknown piece.
const EquipmentInfo* GetEquipInfo(std::string_view itemKey);
// The piece that copies of this one make; empty after the last.
std::string GetNextItemKey(std::string_view itemKey);
bool IsEnchantLevelNow(int level);  // a level that asks for an enchantment

// --- Entries

ItemInventoryData* GetEquipInventoryData(std::string_view itemKey);
void SetEquipItemUse(std::string_view itemKey, int64_t amount);
// True when the player never had the piece before.
bool SetEquipItemGet(std::string_view itemKey, int64_t amount);
int64_t GetEquipHaveItemAmount(std::string_view itemKey);
bool IsGet(std::string_view itemKey);
bool IsEquip(std::string_view itemKey);
bool IsMax(std::string_view itemKey);
bool IsEnchantClear(std::string_view itemKey);  // enchanted at its present level
int GetEquipItemEnchantLevel(std::string_view itemKey);
void OnSetSlotLock(std::string_view itemKey);

// --- What is worn

std::string GetEquipWeaponKey();
std::string GetEquipArmorKey();
std::string GetEquipGloveKey();
std::string GetEquipHelmetKey();
// What others see in the hero's hand.
std::string GetEquipSkinWeaponOrWeaponKey();
int GetEquipWeaponIndexNo();
// The picture in the hand, of weapons, weapon skins and partners' weapons.
std::string GetWeaponIcon(std::string_view itemKey);
}  // namespace ItemEquipmentSystem

// Changes what is worn, of any kind: first clear, then equip the same key.
namespace ItemWeaponEquipSystem {
void OnEquipClear(std::string_view itemKey);
void OnEquip(std::string_view itemKey);
}  // namespace ItemWeaponEquipSystem

namespace EquipmentInventoryRecordSystem {
// 0 while the piece isn't owned.
int GetEquipItemLevel(std::string_view itemKey);
}  // namespace EquipmentInventoryRecordSystem

}  // namespace Tessera
