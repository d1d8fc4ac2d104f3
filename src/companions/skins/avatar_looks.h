// Shows characters on screens, as figures or as portraits. The look of another player is stored as a text in
// his profile: the numbers of his skin and weapon for each game server or, in older profiles, their keys.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

class SceneObject;

// Shows a standing figure on `stage`, a widget of the type Figures. If one is already there, changes its
// look.
void ShowAvatar(SceneObject& stage, std::string_view skinItemKey, std::string_view weaponItemKey);
void ShowPartnerAvatar(SceneObject& stage, std::string_view partnerSkinKey, std::string_view weaponItemKey);
// Shows the hero with a costume or weapon look, whether the player owns it or not. With a costume, the hero
// holds his equipped weapon, even if a weapon look replaces it in the fight.
void ShowOnHero(SceneObject& stage, std::string_view itemKey);

namespace SkinAvatarProfileConvertSkinAndWeaponSystem {
// Reads the keys of skin and weapon from a profile text. Gives those of a new player if the text has none for
// this game server or can't be read.
void OutSkinItemKeyFromNewAvatarUrl(std::string_view profileAvatar, std::string& skinItemKey,
                                    std::string& weaponItemKey);
void OnSetSkinToAvatarUI(SceneObject& stage, std::string_view profileAvatar);
std::string GetSkinProfileFromNewAvatarUrl(std::string_view profileAvatar);
}  // namespace SkinAvatarProfileConvertSkinAndWeaponSystem

namespace SkinProfileSystem {
std::string GetCurrentSkinProfileSprite();
// Returns the portrait of the default skin if the key is unknown.
std::string GetSkinProfileSprite(std::string_view equipSkinItemKey);
}  // namespace SkinProfileSystem

}  // namespace Tessera
