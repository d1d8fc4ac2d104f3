// Dresses units. A skin sets the body, a weapon what is held; a whole look takes both, in any order.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

class PlayerEntity;
struct SkinInfo;

namespace SkinEquipSystem {
// An empty key changes nothing. One without a row is reported, and gives the default look to who wears
// nothing yet.
void OnEquip(PlayerEntity& playerEnt, std::string_view skinItemKey);
void OnPartnerSkinEquip(PlayerEntity& playerEnt, std::string_view skinItemKey);
void SetSkinFromSkinPartsDic(PlayerEntity& playerEnt, const SkinInfo& info);
}  // namespace SkinEquipSystem

namespace SkinWeaponEquipSystem {
// Weapons of the equipment and weapon skins alike.
void OnEquipToAvatar(PlayerEntity& entity, std::string_view itemKey);
// On the player's own character.
void OnEquipSkin(std::string_view itemKey);
void OnEquipByCurrentEquipSkinItem();
// Marks a weapon skin worn. Take the old one off first.
void OnSetEquipToInventory(std::string_view weaponItemKey);
}  // namespace SkinWeaponEquipSystem

namespace SkinWeaponUnEquipSystem {
void OnUnEquip();
}  // namespace SkinWeaponUnEquipSystem

}  // namespace Tessera
