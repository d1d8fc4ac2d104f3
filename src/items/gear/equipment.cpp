#include "items/gear/equipment.h"

#include <algorithm>

#include "companions/skins/skin_table.h"
#include "core/data/custom_log.h"
#include "core/data/resource_load_system.h"
#include "core/text/language_system.h"
#include "engine/numbers.h"
#include "items/item_holdings.h"

namespace Tessera {

namespace {

using Pieces = OrderedMap<std::string, EquipmentInfo>;

constexpr std::string_view kFirstWeapon = "Item_Weapon_01";

// Returns the table of the kind of gear whose name the key contains, or nullptr if the key contains none.
const Pieces* TableOf(std::string_view itemKey) {
  const EquipmentSTO& table = EquipmentSTO::GetInstance();
  switch (EquipmentTypeOf(itemKey)) {
    case ItemTypeEnum::Weapon:
      return &table.WeaponDic;
    case ItemTypeEnum::Armor:
      return &table.ArmorDic;
    case ItemTypeEnum::Glove:
      return &table.GloveDic;
    case ItemTypeEnum::Helmet:
      return &table.HelmetDic;
    default:
      return nullptr;
  }
}

const EquipmentInfo* FindPiece(std::string_view itemKey) {
  const Pieces* pieces = TableOf(itemKey);
  return pieces ? pieces->Find(itemKey) : nullptr;
}

ItemInventoryData* EquippedEntry(ItemTypeEnum itemType) {
  auto* inventory = InventoryOf(itemType);
  if (!inventory) return nullptr;
  const auto worn = std::ranges::find_if(*inventory, [&](const auto& entry) {
    return entry.second.IsEquip && entry.second.ItemType == itemType;
  });
  return worn == inventory->end() ? nullptr : &worn->second;
}

std::string EquippedKey(ItemTypeEnum itemType, std::string_view otherwise = "") {
  const ItemInventoryData* worn = EquippedEntry(itemType);
  return worn ? worn->ItemKey : std::string(otherwise);
}

}  // namespace

ItemTypeEnum EquipmentTypeOf(std::string_view itemKey) {
  for (const ItemTypeEnum type :
       {ItemTypeEnum::Weapon, ItemTypeEnum::Armor, ItemTypeEnum::Glove, ItemTypeEnum::Helmet})
    if (itemKey.find(EnumName(type)) != std::string_view::npos) return type;
  return ItemTypeEnum::None;
}

// --- The table

const EquipmentInfo* ItemEquipmentSystem::GetEquipInfo(std::string_view itemKey) {
  const EquipmentInfo* info = FindPiece(itemKey);
  if (!info) CustomLog::ErrorStop("GetEquipInfo > equipKey > " + std::string(itemKey));
  return info;
}

std::string ItemEquipmentSystem::GetNextItemKey(std::string_view itemKey) {
  const EquipmentInfo* info = FindPiece(itemKey);
  if (!info) return "";
  const Pieces& pieces = *TableOf(itemKey);
  const auto next = std::ranges::find_if(
      pieces, [&](const auto& piece) { return piece.second.Index_No == info->Index_No + 1; });
  return next == pieces.end() ? "" : next->first;
}

bool ItemEquipmentSystem::IsEnchantLevelNow(int level) {
  return EquipmentSTO::GetInstance().EnchantInfoDic.Has(level);
}

// --- Entries

ItemInventoryData* ItemEquipmentSystem::GetEquipInventoryData(std::string_view itemKey) {
  auto* inventory = InventoryOf(ItemTypeEnum::Weapon);
  return inventory ? inventory->Find(itemKey) : nullptr;
}

void ItemEquipmentSystem::SetEquipItemUse(std::string_view itemKey, int64_t amount) {
  if (ItemInventoryData* entry = GetEquipInventoryData(itemKey)) entry->Amount = Minus(entry->Amount, amount);
}

bool ItemEquipmentSystem::SetEquipItemGet(std::string_view itemKey, int64_t amount) {
  ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  if (!entry) return false;
  entry->Amount = Plus(entry->Amount, amount);
  return !std::exchange(entry->IsGet, true);
}

int64_t ItemEquipmentSystem::GetEquipHaveItemAmount(std::string_view itemKey) {
  const ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  return entry ? entry->Amount : 0;
}

bool ItemEquipmentSystem::IsGet(std::string_view itemKey) {
  const ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  return entry && entry->IsGet;
}

bool ItemEquipmentSystem::IsEquip(std::string_view itemKey) {
  const ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  return entry && entry->IsEquip;
}

bool ItemEquipmentSystem::IsMax(std::string_view itemKey) {
  const ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  const EquipmentInfo* info = FindPiece(itemKey);
  return entry && info && entry->Level >= info->Upgrade_Max_Level;
}

bool ItemEquipmentSystem::IsEnchantClear(std::string_view itemKey) {
  const ItemInventoryData* entry = GetEquipInventoryData(itemKey);
  return entry && entry->EnchantLevel >= entry->Level;
}

int ItemEquipmentSystem::GetEquipItemEnchantLevel(std::string_view itemKey) {
  if (const ItemInventoryData* entry = GetEquipInventoryData(itemKey)) return entry->EnchantLevel;
  CustomLog::ErrorStop("GetEquipItemEnchantLevel Fault Key :" + std::string(itemKey));
  return 0;
}

void ItemEquipmentSystem::OnSetSlotLock(std::string_view itemKey) {
  if (ItemInventoryData* entry = GetEquipInventoryData(itemKey))
    entry->IsLock = !entry->IsLock;
  else
    CustomLog::ErrorStop("OnSetSlotLock Fault Key :" + std::string(itemKey));
}

// --- Equipped pieces

std::string ItemEquipmentSystem::GetEquipWeaponKey() {
  return EquippedKey(ItemTypeEnum::Weapon, kFirstWeapon);
}
std::string ItemEquipmentSystem::GetEquipArmorKey() {
  return EquippedKey(ItemTypeEnum::Armor);
}
std::string ItemEquipmentSystem::GetEquipGloveKey() {
  return EquippedKey(ItemTypeEnum::Glove);
}
std::string ItemEquipmentSystem::GetEquipHelmetKey() {
  return EquippedKey(ItemTypeEnum::Helmet);
}

std::string ItemEquipmentSystem::GetEquipSkinWeaponOrWeaponKey() {
  return EquippedKey(ItemTypeEnum::WeaponSkin, GetEquipWeaponKey());
}

int ItemEquipmentSystem::GetEquipWeaponIndexNo() {
  const EquipmentInfo* info = FindPiece(GetEquipWeaponKey());
  return info ? info->Index_No : 1;
}

std::string ItemEquipmentSystem::GetWeaponIcon(std::string_view itemKey) {
  if (const EquipmentInfo* weapon = EquipmentSTO::GetInstance().WeaponDic.Find(itemKey))
    return GetSprite::Path(weapon->Sprite_Address);
  if (const SkinWeaponInfo* skin = SkinSTO::GetInstance().SkinWeaponInfoDic.Find(itemKey))
    return GetSprite::Path(skin->Sprite_Address);
  return "Weapon/" + std::string(itemKey);  // a partner's weapon
}

void ItemWeaponEquipSystem::OnEquipClear(std::string_view itemKey) {
  if (ItemInventoryData* worn = EquippedEntry(EquipmentTypeOf(itemKey))) worn->IsEquip = false;
}

void ItemWeaponEquipSystem::OnEquip(std::string_view itemKey) {
  if (ItemInventoryData* entry = ItemEquipmentSystem::GetEquipInventoryData(itemKey)) entry->IsEquip = true;
}

int EquipmentInventoryRecordSystem::GetEquipItemLevel(std::string_view itemKey) {
  if (IsBlank(itemKey)) CustomLog::ErrorStop("GetEquipItemLevel > Fault Key > " + std::string(itemKey));
  const ItemInventoryData* entry = ItemEquipmentSystem::GetEquipInventoryData(itemKey);
  return entry && entry->IsGet ? entry->Level : 0;
}

}  // namespace Tessera
