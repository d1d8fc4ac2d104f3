// Improves equipment: by levels, by the enchantments that some levels require, and by merging copies into the
// next piece.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/gear/equipment_table.h"
#include "items/price.h"

namespace Tessera {

namespace ItemEquipmentEnchantSystem {
// Returns the enchantment that a piece of this level needs before it can reach the next level. If it needs
// none, reports an error and returns nullptr.
const EquipmentEnchantInfo* GetEnchantInfo(int level);
void OnSetItemLevelUp(std::string_view itemKey);
// Returns the enchantment that the piece needs before its next level, or nullptr if it needs none. Call this
// only for pieces below their maximum level (ItemEquipmentSystem::IsMax).
const EquipmentEnchantInfo* GetMissingEnchantment(std::string_view itemKey);
Price GetPriceOfLevel(std::string_view itemKey);  // of the next level
// Marks the piece as enchanted at its current level.
void OnSetItemClassLevelUp(std::string_view itemKey);
}  // namespace ItemEquipmentEnchantSystem

namespace ItemEquipmentMergeSystem {
int64_t GetMaxMergeCount(std::string_view itemKey);
bool IsEquipSlotLock(std::string_view itemKey);
// Merges copies of the piece into `count` copies of the next piece. Does nothing if there is no next piece.
// Callers have to check whether the piece is locked.
void OnItemMerge(std::string_view itemKey, int64_t count);
}  // namespace ItemEquipmentMergeSystem

}  // namespace Tessera
