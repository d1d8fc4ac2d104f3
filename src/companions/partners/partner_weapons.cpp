#include "companions/partners/partner_weapons.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "companions/partners/partner_records.h"
#include "core/data/custom_log.h"

namespace Tessera {

namespace {

// Maximum number of weapons added at once. Each weapon is a separate entry in the player's document, so a
// wrong amount could make the document huge.
constexpr int64_t kMaxAtOnce = 1000;

std::list<ItemSingleData>& Weapons() {
  return *GetData::PlayerInventoryData()->PartnerWeaponInventoryList;
}
std::list<ItemEquipData>& Links() {
  return *GetData::PlayerInventoryData()->PartnerWeaponEquipList;
}

template <class Row, class Value>
const Row* FirstWith(const std::list<Row>& rows, Value Row::*field, const auto& value) {
  const auto row = std::ranges::find(rows, value, field);
  return row == rows.end() ? nullptr : &*row;
}

}  // namespace

void PartnerWeaponRecordSystem::OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount) {
  if (itemAmount > kMaxAtOnce) {
    CustomLog::ErrorStop("Too many partner weapons at once : " + std::string(itemKey));
    itemAmount = kMaxAtOnce;
  }
  for (int64_t i = 0; i < itemAmount; ++i)
    Weapons().push_back(
        {.ItemId = ++GetData::PlayerInventoryData()->PartnerWeaponUniqId, .ItemKey = std::string(itemKey)});
}

void PartnerWeaponRecordSystem::OnAddWeaponEquipToPartner(int weaponId, std::string_view partnerKey) {
  if (const ItemSingleData* weapon = GetWeaponItemDataOrNull(weaponId))
    Links().push_back(
        {.OwnerItemKey = std::string(partnerKey), .EquipItemId = weaponId, .EquipItemKey = weapon->ItemKey});
}

void PartnerWeaponRecordSystem::OnRemoveWeaponEquip(int weaponId) {
  const auto last = std::find_if(Links().rbegin(), Links().rend(), [weaponId](const ItemEquipData& link) {
    return link.EquipItemId == weaponId;
  });
  if (last != Links().rend()) Links().erase(std::next(last).base());
}

const ItemSingleData* PartnerWeaponRecordSystem::GetWeaponItemDataOrNull(int weaponId) {
  return FirstWith(Weapons(), &ItemSingleData::ItemId, weaponId);
}

int PartnerWeaponRecordSystem::GetWeaponLevel(int weaponId) {
  const ItemSingleData* weapon = GetWeaponItemDataOrNull(weaponId);
  return weapon ? weapon->Level : 0;
}

std::string PartnerWeaponRecordSystem::GetWeaponItemKey(int weaponId) {
  const ItemSingleData* weapon = GetWeaponItemDataOrNull(weaponId);
  return weapon ? weapon->ItemKey : "";
}

const ItemEquipData* PartnerWeaponRecordSystem::GetWeaponEquipDataOrNull(int weaponId) {
  return FirstWith(Links(), &ItemEquipData::EquipItemId, weaponId);
}

const ItemEquipData* PartnerWeaponRecordSystem::GetEquipWeaponDataByPartnerOrNull(
    std::string_view partnerKey) {
  return FirstWith(Links(), &ItemEquipData::OwnerItemKey, partnerKey);
}

int PartnerWeaponRecordSystem::GetEquipWeaponIdByPartner(std::string_view partnerKey) {
  const ItemEquipData* link = GetEquipWeaponDataByPartnerOrNull(partnerKey);
  return link ? link->EquipItemId : 0;
}

bool PartnerWeaponCheckSystem::IsEquipWeapon(int weaponId) {
  return PartnerWeaponRecordSystem::GetWeaponEquipDataOrNull(weaponId);
}

bool PartnerWeaponCheckSystem::IsPartnerWeaponEquip(std::string_view partnerKey) {
  return PartnerWeaponRecordSystem::GetEquipWeaponDataByPartnerOrNull(partnerKey);
}

}  // namespace Tessera
