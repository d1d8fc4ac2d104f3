// Which skins there are, which the player has and which one is worn.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "companions/skin_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace SkinInfoDataSystem {
// Rows; nullptr and a report for a key that has none.
const SkinInfo* GetSkinInfoByItemKey(std::string_view itemKey);
const SkinWeaponInfo* GetSkinWeaponInfo(std::string_view weaponItemKey);
const SkinMakerInfo* GetSkinMakerInfo(std::string_view skinItemKey);

std::string GetSkinShopKey(std::string_view skinItemKey);
std::string GetSkinWeaponShopKey(std::string_view weaponItemKey);
uint64_t GetSkinWeaponNeedItemAmount(std::string_view weaponItemKey);

// What the player wears; empty, nullptr or 0 for nothing.
std::string GetEquipSkinItemKey();
const SkinInfo* GetEquipSkinInfo();
int GetEquipSkinIndexNo();
// The weapon skin, else the weapon, else the first weapon of all.
std::string GetEquipWeaponItemKey();
std::string GetSkinItemKeyByIndexNo(int skinIndexNo);

// Notes that another skin is worn; one that the player doesn't own changes nothing.
void OnEquipDataUpdate(std::string_view skinItemKey);
}  // namespace SkinInfoDataSystem

namespace SkinCheckSystem {
bool IsHaveInventory(std::string_view skinItemKey);
bool IsEquip(std::string_view skinItemKey);
bool IsSkinEquipNow();
bool IsPurchaseType(std::string_view skinItemKey);
bool IsWaitGetPurchaseItem(std::string_view skinItemKey);  // bought, but still in the mailbox
bool IsSkinMakerSkin(std::string_view skinItemKey);
}  // namespace SkinCheckSystem

namespace SkinWeaponCheckSystem {
bool IsHaveInventory(std::string_view weaponItemKey);
bool IsEquip(std::string_view weaponItemKey);
bool IsWaitGetPurchaseItem(std::string_view weaponItemKey);
bool IsSkinWeaponMaker(std::string_view weaponItemKey);
}  // namespace SkinWeaponCheckSystem

namespace SkinMakerLevelConditionSystem {
bool IsCorrectLevelCondition(int levelCondition);
}  // namespace SkinMakerLevelConditionSystem

namespace SkinFirstGetSystem {
// For items that came in outside the skin screens: brings stats and screens up to date.
void OnCheckFirstGetSkinAndSkinWeaponItem(const std::vector<ItemInventoryData>& itemList);
}  // namespace SkinFirstGetSystem

}  // namespace Tessera
