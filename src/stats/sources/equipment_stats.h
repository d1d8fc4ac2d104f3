// Stats of equipment: every piece owned adds a little, the worn ones much more.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace StatEquipmentEndowToDicSystem {
void SetWeaponHaveCalculateToDic();
void SetArmorHaveCalculateToDic();
void SetGloveHaveCalculateToDic();
void SetHelmetHaveCalculateToDic();
}  // namespace StatEquipmentEndowToDicSystem

namespace StatEquipmentEquipToDicSystem {
void SetWeaponEquipCalculateToDic();
void SetArmorEquipCalculateToDic();
void SetGloveEquipCalculateToDic();
void SetHelmetEquipCalculateToDic();
}  // namespace StatEquipmentEquipToDicSystem

// After a draw of equipment.
namespace StatGachaToStatDicSystem {
void OnAddToDicByGachaKey(std::string_view gachaKey);
}  // namespace StatGachaToStatDicSystem

// After items came in some other way.
namespace StatGetItemToDicCalculationSystem {
void OnCalculationByGetItem(std::string_view itemKey);
void OnCalculationByGetItemList(const ItemList& itemList);
}  // namespace StatGetItemToDicCalculationSystem

}  // namespace Tessera
