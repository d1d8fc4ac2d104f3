// Stats of equipment. Every owned piece adds a little, the equipped ones much more.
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
void SetHaveCalculateToDic(std::string_view itemKey);  // for the slot of this item
}  // namespace StatEquipmentEndowToDicSystem

namespace StatEquipmentEquipToDicSystem {
void SetWeaponEquipCalculateToDic();
void SetArmorEquipCalculateToDic();
void SetGloveEquipCalculateToDic();
void SetHelmetEquipCalculateToDic();
void SetEquipCalculateToDic(std::string_view itemKey);  // for the slot of this item
}  // namespace StatEquipmentEquipToDicSystem

// Updates the stats of owned equipment after new pieces were added. The slot's name is part of `gachaKey`,
// such as "Item_Gacha_Weapon".
namespace StatGachaToStatDicSystem {
void OnAddToDicByGachaKey(std::string_view gachaKey);
}  // namespace StatGachaToStatDicSystem

// Updates the stats of equipment, costumes or pets if the added items are of these types.
namespace StatGetItemToDicCalculationSystem {
void OnCalculationByGetItem(std::string_view itemKey);
void OnCalculationByGetItemList(const ItemList& itemList);
}  // namespace StatGetItemToDicCalculationSystem

}  // namespace Tessera
