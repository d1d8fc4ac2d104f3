// Stats of equipment: every piece owned adds a little, the worn ones much more.
#pragma once

#include <string>
#include <string_view>

#include "items/item_records.h"

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view WeaponHave = "WeaponHave";
inline constexpr std::string_view ArmorHave = "ArmorHave";
inline constexpr std::string_view GloveHave = "GloveHave";
inline constexpr std::string_view HelmetHave = "HelmetHave";
inline constexpr std::string_view WeaponEquip = "WeaponEquip";
inline constexpr std::string_view ArmorEquip = "ArmorEquip";
inline constexpr std::string_view GloveEquip = "GloveEquip";
inline constexpr std::string_view HelmetEquip = "HelmetEquip";
}  // namespace StatDicEnum

namespace StatEquipmentEndowToDicSystem {
void SetWeaponHaveCalculateToDic();
void SetArmorHaveCalculateToDic();
void SetGloveHaveCalculateToDic();
void SetHelmetHaveCalculateToDic();
void SetHaveCalculateToDic(std::string_view itemKey);  // of the kind that the key names
}  // namespace StatEquipmentEndowToDicSystem

namespace StatEquipmentEquipToDicSystem {
void SetWeaponEquipCalculateToDic();
void SetArmorEquipCalculateToDic();
void SetGloveEquipCalculateToDic();
void SetHelmetEquipCalculateToDic();
void SetEquipCalculateToDic(std::string_view itemKey);  // of the kind that the key names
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
