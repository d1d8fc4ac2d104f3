// How somebody looks on a screen: a figure on its stage, or the picture of the worn skin in a list. Other
// players tell their look by a text in their profile: as numbers for each game server, or, in older ones, as
// the keys of skin and weapon.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

class SceneObject;

// Lets a figure stand at rest on `stage`, a widget of the layout's kind Figures. Whoever stood there changes
// his clothes.
void ShowAvatar(SceneObject& stage, std::string_view skinItemKey, std::string_view weaponItemKey);
void ShowPartnerAvatar(SceneObject& stage, std::string_view partnerSkinKey, std::string_view weaponItemKey);
// The hero with a costume or weapon look that he may not own yet, and else as he is.
void ShowOnHero(SceneObject& stage, std::string_view itemKey);

namespace SkinAvatarProfileConvertSkinAndWeaponSystem {
// A text without a look, or one that can't be read, is that of a player on his first day.
void OutSkinItemKeyFromNewAvatarUrl(std::string_view profileAvatar, std::string& skinItemKey,
                                    std::string& weaponItemKey);
void OnSetSkinToAvatarUI(SceneObject& stage, std::string_view profileAvatar);
std::string GetSkinProfileFromNewAvatarUrl(std::string_view profileAvatar);
}  // namespace SkinAvatarProfileConvertSkinAndWeaponSystem

namespace SkinProfileSystem {
std::string GetCurrentSkinProfileSprite();
// The default skin's picture for one that nobody knows.
std::string GetSkinProfileSprite(std::string_view equipSkinItemKey);
}  // namespace SkinProfileSystem

}  // namespace Tessera
