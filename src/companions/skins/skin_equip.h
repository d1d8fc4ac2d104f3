// Dresses units in skins and puts weapons into their hands. Also records which weapon skin the player has
// equipped.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

class PlayerEntity;
struct SkinInfo;

namespace SkinEquipSystem {
// Does nothing if the key is empty. An unknown key is reported, and a unit that has no skin yet gets the
// default one.
void OnEquip(PlayerEntity& playerEnt, std::string_view skinItemKey);
void OnPartnerSkinEquip(PlayerEntity& playerEnt, std::string_view skinItemKey);
void SetSkinFromSkinPartsDic(PlayerEntity& playerEnt, const SkinInfo& info);
}  // namespace SkinEquipSystem

namespace SkinWeaponEquipSystem {
// `itemKey` is a weapon or a weapon skin.
void OnEquipToAvatar(PlayerEntity& entity, std::string_view itemKey);
// These two change only the weapon that the hero shows on the field.
void OnEquipSkin(std::string_view itemKey);
void OnEquipByCurrentEquipSkinItem();
// Marks a weapon skin as equipped. Unequip the old one first.
void OnSetEquipToInventory(std::string_view weaponItemKey);
}  // namespace SkinWeaponEquipSystem

namespace SkinWeaponUnEquipSystem {
void OnUnEquip();
}  // namespace SkinWeaponUnEquipSystem

}  // namespace Tessera
