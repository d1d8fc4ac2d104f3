// Costumes and weapon looks, which the code calls skins and weapon skins: all that exist, those the player
// owns and those he has equipped.
#pragma once

#include <string>
#include <string_view>

#include "companions/skins/skin_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace SkinInfoDataSystem {
// These return a row of the table. An unknown key is reported and gives nullptr.
const SkinInfo* GetSkinInfoByItemKey(std::string_view itemKey);
const SkinWeaponInfo* GetSkinWeaponInfo(std::string_view weaponItemKey);
const SkinMakerInfo* GetSkinMakerInfo(std::string_view itemKey);
// Returns the key of the shop's row that sells the item. Empty if it isn't sold.
std::string GetSkinShopKey(std::string_view itemKey);
// Returns the materials for a costume or weapon look. If the tailor doesn't make it, reports a fault and
// returns an empty list.
ItemList GetSkinMakerRecipeList(std::string_view itemKey);

// These return the key and the Index_No of the equipped costume. Empty or 0 if there is none.
std::string GetEquipSkinItemKey();
int GetEquipSkinIndexNo();
// Returns the equipped weapon look. Without one, returns the equipped weapon or, if there is none, the first
// weapon of the game.
std::string GetEquipWeaponItemKey();
std::string GetSkinItemKeyByIndexNo(int skinIndexNo);

// Marks a costume as equipped instead of the previous one. If the player doesn't own it, reports a fault and
// changes nothing.
void OnEquipDataUpdate(std::string_view skinItemKey);
}  // namespace SkinInfoDataSystem

// `itemKey` is the key of a costume or weapon look. IsInHand also takes an ordinary weapon.
namespace SkinCheckSystem {
bool IsWeapon(std::string_view itemKey);
// True for weapons and weapon looks.
bool IsInHand(std::string_view itemKey);
bool IsHaveInventory(std::string_view itemKey);
bool IsEquip(std::string_view itemKey);
bool IsSkinMakerSkin(std::string_view itemKey);
// True if the item has been bought in the shop. It may still be in the player's mailbox.
bool IsWaitGetPurchaseItem(std::string_view itemKey);
}  // namespace SkinCheckSystem

namespace SkinFirstGetSystem {
// Updates the hero's stats and the gear screen. Call when the player has received a new item. Does nothing
// unless `itemType` is a costume or a weapon look.
void OnCheckFirstGetSkinAndSkinWeaponItem(ItemTypeEnum itemType);
}  // namespace SkinFirstGetSystem

}  // namespace Tessera
