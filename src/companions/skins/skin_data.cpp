#include "companions/skins/skin_data.h"

#include "companions/skins/skin_tab.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/screens/ui_manager.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "shop/purchases/purchase_records.h"
#include "stats/sources/companion_stats.h"

namespace Tessera {

namespace {

constexpr std::string_view kDefaultSkin = "Item_Skin_Player_Default";

// Returns the player's entry for a costume or weapon look, or nullptr if he doesn't own it.
ItemInventoryData* Owned(std::string_view itemKey) {
  auto* looks =
      InventoryOf(SkinCheckSystem::IsWeapon(itemKey) ? ItemTypeEnum::WeaponSkin : ItemTypeEnum::Skin);
  return looks ? looks->Find(itemKey) : nullptr;
}

}  // namespace

// --- Table rows

const SkinInfo* SkinInfoDataSystem::GetSkinInfoByItemKey(std::string_view itemKey) {
  return FindOrReport(SkinSTO::GetInstance().SkinDic, itemKey, "Not Found Skin Key : ");
}

const SkinWeaponInfo* SkinInfoDataSystem::GetSkinWeaponInfo(std::string_view weaponItemKey) {
  return FindOrReport(SkinSTO::GetInstance().SkinWeaponInfoDic, weaponItemKey,
                      "Fault GetSkinWeaponInfo Key : ");
}

const SkinMakerInfo* SkinInfoDataSystem::GetSkinMakerInfo(std::string_view itemKey) {
  return FindOrReport(SkinSTO::GetInstance().SkinMakerInfoDic, itemKey, "Fault GetSkinMakerInfo Key : ");
}

std::string SkinInfoDataSystem::GetSkinShopKey(std::string_view itemKey) {
  const SkinSTO& table = SkinSTO::GetInstance();
  if (const SkinWeaponInfo* weapon = table.SkinWeaponInfoDic.Find(itemKey)) return weapon->Shop_Key;
  const SkinInfo* costume = table.SkinDic.Find(itemKey);
  return costume ? costume->Shop_Key : "";
}
ItemList SkinInfoDataSystem::GetSkinMakerRecipeList(std::string_view itemKey) {
  const SkinMakerInfo* info = GetSkinMakerInfo(itemKey);
  return info ? ItemPackSystem::GetItemPackList(info->Recipe_Pack_Key) : ItemList();
}

// --- Equipped looks

std::string SkinInfoDataSystem::GetEquipSkinItemKey() {
  if (const auto* skins = InventoryOf(ItemTypeEnum::Skin))
    for (const auto& [key, skin] : *skins)
      if (skin.IsEquip) return key;
  return {};
}

int SkinInfoDataSystem::GetEquipSkinIndexNo() {
  const std::string key = GetEquipSkinItemKey();
  const SkinInfo* info = key.empty() ? nullptr : GetSkinInfoByItemKey(key);
  return info ? info->Index_No : 0;
}

std::string SkinInfoDataSystem::GetEquipWeaponItemKey() {
  return ItemEquipmentSystem::GetEquipSkinWeaponOrWeaponKey();
}

std::string SkinInfoDataSystem::GetSkinItemKeyByIndexNo(int skinIndexNo) {
  if (skinIndexNo != 0)
    for (const auto& [key, info] : SkinSTO::GetInstance().SkinDic)
      if (info.Index_No == skinIndexNo) return key;
  return std::string(kDefaultSkin);
}

void SkinInfoDataSystem::OnEquipDataUpdate(std::string_view skinItemKey) {
  ItemInventoryData* chosen = Owned(skinItemKey);
  if (!chosen) return CustomLog::ErrorStop("Fault Skin : " + std::string(skinItemKey));
  for (auto& [key, skin] : *InventoryOf(ItemTypeEnum::Skin)) skin.IsEquip = false;
  chosen->IsEquip = true;
}

// --- Checks

bool SkinCheckSystem::IsWeapon(std::string_view itemKey) {
  return SkinSTO::GetInstance().SkinWeaponInfoDic.Has(itemKey);
}
bool SkinCheckSystem::IsInHand(std::string_view itemKey) {
  return IsWeapon(itemKey) || EquipmentSTO::GetInstance().WeaponDic.Has(itemKey);
}
bool SkinCheckSystem::IsHaveInventory(std::string_view itemKey) {
  return Owned(itemKey);
}
bool SkinCheckSystem::IsEquip(std::string_view itemKey) {
  const ItemInventoryData* look = Owned(itemKey);
  return look && look->IsEquip;
}
bool SkinCheckSystem::IsSkinMakerSkin(std::string_view itemKey) {
  return SkinSTO::GetInstance().SkinMakerInfoDic.Has(itemKey);
}
bool SkinCheckSystem::IsWaitGetPurchaseItem(std::string_view itemKey) {
  return PurchaseCheckSystem::IsLimitOver(SkinInfoDataSystem::GetSkinShopKey(itemKey));
}

// --- New in the inventory

void SkinFirstGetSystem::OnCheckFirstGetSkinAndSkinWeaponItem(ItemTypeEnum itemType) {
  if (itemType == ItemTypeEnum::Skin)
    StatSkinSystem::SetHaveSkinStatCalculateToDic();
  else if (itemType == ItemTypeEnum::WeaponSkin)
    StatSkinWeaponSystem::SetHaveSkinWeaponStatCalculateToDic();
  else
    return;
  if (auto* gear = FindScreen<EquipmentInventoryUIManager>()) gear->SkinSubTabUISys->OnRefreshUI();
}

}  // namespace Tessera
