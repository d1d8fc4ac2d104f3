// The weapons of partners. Every copy is a piece of its own, with a number that no other piece ever had; a
// partner carries one at most, and shows it in the fight.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "companions/partners/partner_records.h"

namespace Tessera {

namespace PartnerWeaponRecordSystem {
void OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount);
// Links a weapon with who carries it. Take off first what either had.
void OnAddWeaponEquipToPartner(int weaponId, std::string_view partnerKey);
void OnRemoveWeaponEquip(int weaponId);

// nullptr, 0 or empty for whatever isn't there.
const ItemSingleData* GetWeaponItemDataOrNull(int weaponId);
int GetWeaponLevel(int weaponId);
std::string GetWeaponItemKey(int weaponId);
const ItemEquipData* GetWeaponEquipDataOrNull(int weaponId);
const ItemEquipData* GetEquipWeaponDataByPartnerOrNull(std::string_view partnerKey);
int GetEquipWeaponIdByPartner(std::string_view partnerKey);
}  // namespace PartnerWeaponRecordSystem

namespace PartnerWeaponCheckSystem {
bool IsEquipWeapon(int weaponId);
bool IsPartnerWeaponEquip(std::string_view partnerKey);
}  // namespace PartnerWeaponCheckSystem

}  // namespace Tessera
