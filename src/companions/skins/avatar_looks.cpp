#include "companions/skins/avatar_looks.h"

#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_equip.h"
#include "core/managers/data_manager.h"
#include "engine/canvas/widgets.h"
#include "engine/scene_object.h"
#include "items/gear/equipment.h"
#include "social/snapshots/avatar_profile.h"

namespace Tessera {

namespace {

std::string WeaponOfNumber(int weaponIndexNo) {
  for (const auto& [key, weapon] : EquipmentSTO::GetInstance().WeaponDic)
    if (weapon.Index_No == weaponIndexNo) return key;
  return "Item_Weapon_01";
}

PlayerEntity& FigureOn(SceneObject& stage) {
  PlayerEntity* figure = stage.GetInChildren<PlayerEntity>();
  if (!figure) {
    figure = &SceneObject::Create("Avatar", &stage).Add<PlayerEntity>();
    figure->OnInitAvatar();
    PlayerAvatarDirectionSystem::OnSetToSight(*figure, true);
  }
  PlayerBehaviorAnimationSystem::OnIdleOnlyAnimation(*figure);
  ShowAsWhole(stage);  // otherwise the figure's clothes would change piece by piece
  return *figure;
}

}  // namespace

void ShowAvatar(SceneObject& stage, std::string_view skinItemKey, std::string_view weaponItemKey) {
  PlayerEntity& figure = FigureOn(stage);
  SkinEquipSystem::OnEquip(figure, skinItemKey);
  SkinWeaponEquipSystem::OnEquipToAvatar(figure, weaponItemKey);
}

void ShowPartnerAvatar(SceneObject& stage, std::string_view partnerSkinKey, std::string_view weaponItemKey) {
  PlayerEntity& figure = FigureOn(stage);
  SkinEquipSystem::OnPartnerSkinEquip(figure, partnerSkinKey);
  SkinWeaponEquipSystem::OnEquipToAvatar(figure, weaponItemKey);
}

void ShowOnHero(SceneObject& stage, std::string_view itemKey) {
  if (SkinCheckSystem::IsWeapon(itemKey))
    ShowAvatar(stage, SkinInfoDataSystem::GetEquipSkinItemKey(), itemKey);
  else
    ShowAvatar(stage, itemKey, ItemEquipmentSystem::GetEquipWeaponKey());
}

void SkinAvatarProfileConvertSkinAndWeaponSystem::OutSkinItemKeyFromNewAvatarUrl(
    std::string_view profileAvatar, std::string& skinItemKey, std::string& weaponItemKey) {
  int skin = 0, weapon = 1;
  const size_t comma = profileAvatar.find(',');
  if (profileAvatar.find("Item") != profileAvatar.npos && comma != profileAvatar.npos) {
    skinItemKey = profileAvatar.substr(0, comma);
    weaponItemKey = profileAvatar.substr(comma + 1);
    return;
  }
  for (const auto& row : ServerAvatarDataSaveSystem::GetJsonToStruct(profileAvatar).L) {
    if (row[AvatarUrlContainer::ServerNo] != DataManager::GetInstance().UseServerNo) continue;
    skin = row[AvatarUrlContainer::SkinIndexNo];
    weapon = row[AvatarUrlContainer::WeaponIndexNo];
  }
  skinItemKey = SkinInfoDataSystem::GetSkinItemKeyByIndexNo(skin);
  weaponItemKey = WeaponOfNumber(weapon);
}

void SkinAvatarProfileConvertSkinAndWeaponSystem::OnSetSkinToAvatarUI(SceneObject& stage,
                                                                      std::string_view profileAvatar) {
  std::string skin, weapon;
  OutSkinItemKeyFromNewAvatarUrl(profileAvatar, skin, weapon);
  ShowAvatar(stage, skin, weapon);
}

std::string SkinAvatarProfileConvertSkinAndWeaponSystem::GetSkinProfileFromNewAvatarUrl(
    std::string_view profileAvatar) {
  std::string skin, weapon;
  OutSkinItemKeyFromNewAvatarUrl(profileAvatar, skin, weapon);
  return SkinProfileSystem::GetSkinProfileSprite(skin);
}

std::string SkinProfileSystem::GetCurrentSkinProfileSprite() {
  return GetSkinProfileSprite(SkinInfoDataSystem::GetEquipSkinItemKey());
}

std::string SkinProfileSystem::GetSkinProfileSprite(std::string_view equipSkinItemKey) {
  const bool isKnown = SkinSTO::GetInstance().SkinDic.Has(equipSkinItemKey);
  return "Portrait/" + std::string(isKnown ? equipSkinItemKey : "Item_Skin_Player_Default");
}

}  // namespace Tessera
