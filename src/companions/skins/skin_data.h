// Costumes and weapon looks: which there are, which the player has and what he wears.
#pragma once

#include <string>
#include <string_view>

#include "companions/skins/skin_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace SkinInfoDataSystem {
// Rows; nullptr and a report for a key that has none.
const SkinInfo* GetSkinInfoByItemKey(std::string_view itemKey);
const SkinWeaponInfo* GetSkinWeaponInfo(std::string_view weaponItemKey);
const SkinMakerInfo* GetSkinMakerInfo(std::string_view itemKey);
// The shop's row that sells it; empty when none does.
std::string GetSkinShopKey(std::string_view itemKey);
// The materials of a costume or weapon look that is made; none when it isn't.
ItemList GetSkinMakerRecipeList(std::string_view itemKey);

// What the player wears; empty or 0 for nothing.
std::string GetEquipSkinItemKey();
int GetEquipSkinIndexNo();
// The weapon look, else the weapon, else the first weapon of all.
std::string GetEquipWeaponItemKey();
std::string GetSkinItemKeyByIndexNo(int skinIndexNo);

// Notes that another costume is worn; one that the player doesn't own changes nothing.
void OnEquipDataUpdate(std::string_view skinItemKey);
}  // namespace SkinInfoDataSystem

// Of costumes and weapon looks alike.
namespace SkinCheckSystem {
bool IsWeapon(std::string_view itemKey);
// A weapon of the equipment, or the look of one.
bool IsInHand(std::string_view itemKey);
bool IsHaveInventory(std::string_view itemKey);
bool IsEquip(std::string_view itemKey);
bool IsSkinMakerSkin(std::string_view itemKey);
// Bought, and not yet taken out of the mailbox when the player doesn't own it.
bool IsWaitGetPurchaseItem(std::string_view itemKey);
}  // namespace SkinCheckSystem

namespace SkinFirstGetSystem {
// Something of the kind is new in the inventory, by whatever way: brings strength and screens up to date.
void OnCheckFirstGetSkinAndSkinWeaponItem(ItemTypeEnum itemType);
}  // namespace SkinFirstGetSystem

}  // namespace Tessera
