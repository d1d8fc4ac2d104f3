#include "companions/skins/skin_equip.h"

#include "battle/units/player_entity.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_data.h"
#include "core/data/custom_log.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"

namespace Tessera {

namespace {

// The parts that a skin sets. Weapons and shields stay as they are.
constexpr std::pair<std::string_view, std::string SkinInfo::*> kParts[] = {
    {"Parts_Tail", &SkinInfo::Parts_Tail},           {"Parts_Back", &SkinInfo::Parts_Back},
    {"Parts_Back_2", &SkinInfo::Parts_Back_2},       {"Parts_Body", &SkinInfo::Parts_Body},
    {"Parts_BodyArmor", &SkinInfo::Parts_BodyArmor}, {"Parts_Hair", &SkinInfo::Parts_Hair},
    {"Parts_Head", &SkinInfo::Parts_Head},           {"Parts_Eyes", &SkinInfo::Parts_Eyes},
    {"Parts_Glasses", &SkinInfo::Parts_Glasses},     {"Parts_L_Arm", &SkinInfo::Parts_L_Arm},
    {"Parts_LCArm", &SkinInfo::Parts_LCArm},         {"Parts_R_Arm", &SkinInfo::Parts_R_Arm},
    {"Parts_RCArm", &SkinInfo::Parts_RCArm},         {"Parts_R_Foot", &SkinInfo::Parts_R_Foot},
    {"Parts_L_Foot", &SkinInfo::Parts_L_Foot}};

void Equip(PlayerEntity& unit, const OrderedMap<std::string, SkinInfo>& skins, std::string_view key) {
  if (key.empty()) return;
  const SkinInfo* info = skins.Find(key);
  if (!info) {
    CustomLog::ErrorStop("OnEquip Key Fault :" + std::string(key));
    if (unit.PlayerCustomSkinCom->EquipSkin) return;
    // Without a skin, the unit's body would be invisible.
    info = SkinSTO::GetInstance().SkinDic.Find(SkinInfoDataSystem::GetSkinItemKeyByIndexNo(0));
  }
  if (info) SkinEquipSystem::SetSkinFromSkinPartsDic(unit, *info);
}

}  // namespace

void SkinEquipSystem::OnEquip(PlayerEntity& playerEnt, std::string_view skinItemKey) {
  Equip(playerEnt, SkinSTO::GetInstance().SkinDic, skinItemKey);
}

void SkinEquipSystem::OnPartnerSkinEquip(PlayerEntity& playerEnt, std::string_view skinItemKey) {
  Equip(playerEnt, SkinSTO::GetInstance().PartnerSkinDic, skinItemKey);
}

void SkinEquipSystem::SetSkinFromSkinPartsDic(PlayerEntity& playerEnt, const SkinInfo& info) {
  PlayerCustomSkinComponent& figure = *playerEnt.PlayerCustomSkinCom;
  figure.EquipSkin = &info;
  for (const auto& [part, picture] : kParts) figure.OnSetPart(part, info.*picture);
}

void SkinWeaponEquipSystem::OnEquipToAvatar(PlayerEntity& entity, std::string_view itemKey) {
  entity.PlayerCustomSkinCom->OnSetPart("Parts_R_Weapon", ItemEquipmentSystem::GetWeaponIcon(itemKey));
}

void SkinWeaponEquipSystem::OnEquipSkin(std::string_view itemKey) {
  if (PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt) OnEquipToAvatar(*owner, itemKey);
}

void SkinWeaponEquipSystem::OnEquipByCurrentEquipSkinItem() {
  OnEquipSkin(SkinInfoDataSystem::GetEquipWeaponItemKey());
}

void SkinWeaponEquipSystem::OnSetEquipToInventory(std::string_view weaponItemKey) {
  auto* owned = InventoryOf(ItemTypeEnum::WeaponSkin);
  if (ItemInventoryData* item = owned ? owned->Find(weaponItemKey) : nullptr) item->IsEquip = true;
}

void SkinWeaponUnEquipSystem::OnUnEquip() {
  if (auto* owned = InventoryOf(ItemTypeEnum::WeaponSkin))
    for (auto& [key, item] : *owned) item.IsEquip = false;
}

}  // namespace Tessera
