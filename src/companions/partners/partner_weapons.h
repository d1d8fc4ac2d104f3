// The player's weapons for partners. Each has an id that is never reused. A partner carries at most one.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "companions/partners/partner_records.h"

namespace Tessera {

namespace PartnerWeaponRecordSystem {
void OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount);
// Gives the weapon to the partner. Before this call, unequip his old weapon, and take this one from its old
// carrier.
void OnAddWeaponEquipToPartner(int weaponId, std::string_view partnerKey);
void OnRemoveWeaponEquip(int weaponId);

// These return nullptr, 0 or "" if there is no such weapon, or no such link between a partner and a weapon.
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
