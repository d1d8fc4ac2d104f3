#include "companions/skin_data.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "shop/purchase_limits.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

constexpr std::string_view kDefaultSkin = "Item_Skin_Player_Default";
constexpr uint64_t kNoPrice = 99'999'999'999;

using Inventory = OrderedMap<std::string, ItemInventoryData>;

// The inventory of the loaded player; an empty one before that.
Inventory& Owned(ItemTypeEnum kind) {
  static Inventory none;
  Inventory* inventory = InventoryOf(kind);
  return inventory ? *inventory : none;
}
Inventory& OwnedSkins() {
  return Owned(ItemTypeEnum::Skin);
}
Inventory& OwnedWeapons() {
  return Owned(ItemTypeEnum::WeaponSkin);
}

ItemInventoryData* FirstWorn(Inventory& inventory) {
  for (auto& [key, item] : inventory)
    if (item.IsEquip) return &item;
  return nullptr;
}

bool IsWorn(const Inventory& inventory, std::string_view key) {
  const ItemInventoryData* item = inventory.Find(key);
  return item && item->IsEquip;
}

template <class Row>
const Row* Find(const OrderedMap<std::string, Row>& rows, std::string_view key, std::string_view fault) {
  const Row* row = rows.Find(key);
  if (!row) CustomLog::ErrorStop(std::string(fault) + std::string(key));
  return row;
}

}  // namespace

// --- Rows

const SkinInfo* SkinInfoDataSystem::GetSkinInfoByItemKey(std::string_view itemKey) {
  return Find(SkinSTO::GetInstance().SkinDic, itemKey, "Not Found Skin Key : ");
}

const SkinWeaponInfo* SkinInfoDataSystem::GetSkinWeaponInfo(std::string_view weaponItemKey) {
  return Find(SkinSTO::GetInstance().SkinWeaponInfoDic, weaponItemKey, "Fault GetSkinWeaponInfo Key : ");
}

const SkinMakerInfo* SkinInfoDataSystem::GetSkinMakerInfo(std::string_view skinItemKey) {
  return Find(SkinSTO::GetInstance().SkinMakerInfoDic, skinItemKey, "Fault GetSkinMakerInfo Key : ");
}

std::string SkinInfoDataSystem::GetSkinShopKey(std::string_view skinItemKey) {
  const SkinInfo* info = GetSkinInfoByItemKey(skinItemKey);
  return info ? info->Shop_Key : std::string();
}

std::string SkinInfoDataSystem::GetSkinWeaponShopKey(std::string_view weaponItemKey) {
  const SkinWeaponInfo* info = GetSkinWeaponInfo(weaponItemKey);
  return info ? info->Shop_Key : std::string();
}

uint64_t SkinInfoDataSystem::GetSkinWeaponNeedItemAmount(std::string_view weaponItemKey) {
  const SkinWeaponInfo* info = GetSkinWeaponInfo(weaponItemKey);
  return info ? info->Diamond_Amount : kNoPrice;
}

// --- What the player wears

std::string SkinInfoDataSystem::GetEquipSkinItemKey() {
  for (const auto& [key, item] : OwnedSkins())
    if (item.IsEquip) return key;
  return {};
}

const SkinInfo* SkinInfoDataSystem::GetEquipSkinInfo() {
  const std::string key = GetEquipSkinItemKey();
  return key.empty() ? nullptr : GetSkinInfoByItemKey(key);
}

int SkinInfoDataSystem::GetEquipSkinIndexNo() {
  const SkinInfo* info = GetEquipSkinInfo();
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
  ItemInventoryData* chosen = OwnedSkins().Find(skinItemKey);
  if (!chosen) return CustomLog::ErrorStop("Fault Skin : " + std::string(skinItemKey));
  if (ItemInventoryData* worn = FirstWorn(OwnedSkins())) worn->IsEquip = false;
  chosen->IsEquip = true;
}

// --- Questions

bool SkinCheckSystem::IsHaveInventory(std::string_view skinItemKey) {
  return OwnedSkins().Has(skinItemKey);
}
bool SkinCheckSystem::IsEquip(std::string_view skinItemKey) {
  return IsWorn(OwnedSkins(), skinItemKey);
}
bool SkinCheckSystem::IsSkinEquipNow() {
  return SkinInfoDataSystem::GetEquipSkinInfo();
}
bool SkinCheckSystem::IsPurchaseType(std::string_view skinItemKey) {
  return !SkinInfoDataSystem::GetSkinShopKey(skinItemKey).empty();
}
bool SkinCheckSystem::IsWaitGetPurchaseItem(std::string_view skinItemKey) {
  return PurchaseCheckSystem::IsLimitOver(SkinInfoDataSystem::GetSkinShopKey(skinItemKey));
}
bool SkinCheckSystem::IsSkinMakerSkin(std::string_view skinItemKey) {
  return SkinSTO::GetInstance().SkinMakerInfoDic.Has(skinItemKey);
}

bool SkinWeaponCheckSystem::IsHaveInventory(std::string_view weaponItemKey) {
  return OwnedWeapons().Has(weaponItemKey);
}
bool SkinWeaponCheckSystem::IsEquip(std::string_view weaponItemKey) {
  return IsWorn(OwnedWeapons(), weaponItemKey);
}
bool SkinWeaponCheckSystem::IsWaitGetPurchaseItem(std::string_view weaponItemKey) {
  return PurchaseCheckSystem::IsLimitOver(SkinInfoDataSystem::GetSkinWeaponShopKey(weaponItemKey));
}
bool SkinWeaponCheckSystem::IsSkinWeaponMaker(std::string_view weaponItemKey) {
  const SkinWeaponInfo* info = SkinInfoDataSystem::GetSkinWeaponInfo(weaponItemKey);
  return info && info->Pay_Type == SkinWeaponPayEnum::Maker;
}

bool SkinMakerLevelConditionSystem::IsCorrectLevelCondition(int levelCondition) {
  const PlayerTitleData* title = GetData::PlayerTitleData();
  return title && title->Level >= levelCondition;
}

// --- New in the inventory

void SkinFirstGetSystem::OnCheckFirstGetSkinAndSkinWeaponItem(
    const std::vector<ItemInventoryData>& itemList) {
  const bool hasSkin = std::ranges::any_of(itemList, [](const ItemInventoryData& item) {
    return OwnedSkins().Has(item.ItemKey) || OwnedWeapons().Has(item.ItemKey);
  });
  if (hasSkin) StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

}  // namespace Tessera
