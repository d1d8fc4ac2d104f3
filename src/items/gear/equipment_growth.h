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
// Returns the enchantment that the piece needs before its next level, or nullptr if it needs none. Check
// IsMax first: a piece at its highest level has no next one.
const EquipmentEnchantInfo* GetMissingEnchantment(std::string_view itemKey);
Price GetPriceOfLevel(std::string_view itemKey);  // of the next level
// Marks the piece as enchanted at its current level.
void OnSetItemClassLevelUp(std::string_view itemKey);
}  // namespace ItemEquipmentEnchantSystem

namespace ItemEquipmentMergeSystem {
int64_t GetMaxMergeCount(std::string_view itemKey);
bool IsEquipSlotLock(std::string_view itemKey);
// Merges copies into `count` of the next piece. Does nothing if there is no next piece. Callers have to check
// whether the piece is locked.
void OnItemMerge(std::string_view itemKey, int64_t count);
}  // namespace ItemEquipmentMergeSystem

}  // namespace Tessera
