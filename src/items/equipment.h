// What the player wears and owns of weapons, armour, gloves and helmets. Every piece of the table has an
// entry in the inventory from the first day; one of each kind is worn.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/equipment_table.h"

namespace Tessera {

class ItemEquipmentSystem {
 public:
  // --- The table

  // nullptr and a report for an unknown piece.
  const EquipmentInfo* GetEquipInfo(std::string_view itemKey) const;
  // The piece that copies of this one make; empty after the last.
  std::string GetNextItemKey(std::string_view itemKey) const;
  bool IsEnchantLevelNow(int level) const;  // a level that asks for an enchantment

  // --- Entries

  ItemInventoryData* GetEquipInventoryData(std::string_view itemKey) const;
  void SetEquipItemUse(std::string_view itemKey, int64_t amount);
  // True when the player never had the piece before.
  bool SetEquipItemGet(std::string_view itemKey, int64_t amount);
  int64_t GetEquipHaveItemAmount(std::string_view itemKey) const;
  bool IsGet(std::string_view itemKey) const;
  bool IsEquip(std::string_view itemKey) const;
  bool IsMax(std::string_view itemKey) const;
  bool IsEnchantClear(std::string_view itemKey) const;  // enchanted at its present level
  int GetEquipItemEnchantLevel(std::string_view itemKey) const;
  int GetItemEnchantLevel(std::string_view itemKey) const;  // without a report
  void OnSetSlotLock(std::string_view itemKey);

  // --- What is worn

  std::string GetEquipWeaponKey() const;
  std::string GetEquipArmorKey() const;
  std::string GetEquipGloveKey() const;
  std::string GetEquipHelmetKey() const;
  // What others see in the hero's hand.
  std::string GetEquipSkinWeaponOrWeaponKey() const;
  int GetEquipWeaponIndexNo() const;
  // The picture in the hand, of weapons and weapon skins.
  std::string GetWeaponIcon(std::string_view itemKey) const;
};

// Changes what is worn, of any kind: first clear, then equip the same key.
class ItemWeaponEquipSystem {
 public:
  void OnEquipClear(std::string_view itemKey);
  void OnEquip(std::string_view itemKey);
};

class EquipmentInventoryRecordSystem {
 public:
  // 0 while the piece isn't owned.
  int GetEquipItemLevel(std::string_view itemKey) const;
};

class EquipmentInventoryCheckSystem {
 public:
  bool IsGetEquipment(std::string_view itemKey) const;
};

}  // namespace Tessera
