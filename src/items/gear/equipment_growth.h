// How a piece of equipment grows: by levels, by the enchantments that some levels ask for, and by copies that
// make one of the next piece.
#pragma once

#include <cstdint>
#include <string_view>

#include "items/gear/equipment_table.h"
#include "items/price.h"

namespace Tessera {

namespace ItemEquipmentEnchantSystem {
// nullptr and a report for a level that asks for no enchantment.
const EquipmentEnchantInfo* GetEnchantInfo(int level);
void OnSetItemLevelUp(std::string_view itemKey);
// The one that the piece needs before it can rise; nullptr when it needs none.
const EquipmentEnchantInfo* GetMissingEnchantment(std::string_view itemKey);
Price GetPriceOfLevel(std::string_view itemKey);  // of the next one
// From now on the piece counts as enchanted at its present level.
void OnSetItemClassLevelUp(std::string_view itemKey);
}  // namespace ItemEquipmentEnchantSystem

namespace ItemEquipmentMergeSystem {
int64_t GetMaxMergeCount(std::string_view itemKey);
bool IsEquipSlotLock(std::string_view itemKey);
// Makes `count` pieces of the next kind; the last of all stays as it is. Whoever calls asks for the lock.
void OnItemMerge(std::string_view itemKey, int64_t count);
}  // namespace ItemEquipmentMergeSystem

}  // namespace Tessera
