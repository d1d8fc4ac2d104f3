// Which skins there are, which the player has and which one is worn.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "companions/skin_table.h"
#include "items/item_records.h"

namespace Tessera {

class SkinInfoDataSystem {
 public:
  // Rows; nullptr and a report for a key that has none.
  const SkinInfo* GetSkinInfoByItemKey(std::string_view itemKey) const;
  const SkinWeaponInfo* GetSkinWeaponInfo(std::string_view weaponItemKey) const;
  const SkinMakerInfo* GetSkinMakerInfo(std::string_view skinItemKey) const;

  std::string GetSkinShopKey(std::string_view skinItemKey) const;
  std::string GetSkinWeaponShopKey(std::string_view weaponItemKey) const;
  uint64_t GetSkinWeaponNeedItemAmount(std::string_view weaponItemKey) const;

  // What the player wears; empty, nullptr or 0 for nothing.
  std::string GetEquipSkinItemKey() const;
  const SkinInfo* GetEquipSkinInfo() const;
  int GetEquipSkinIndexNo() const;
  // The weapon skin, else the weapon, else the first weapon of all.
  std::string GetEquipWeaponItemKey() const;
  std::string GetSkinItemKeyByIndexNo(int skinIndexNo) const;

  // Notes that another skin is worn; one that the player doesn't own changes nothing.
  void OnEquipDataUpdate(std::string_view skinItemKey);
};

class SkinCheckSystem {
 public:
  bool IsHaveInventory(std::string_view skinItemKey) const;
  bool IsEquip(std::string_view skinItemKey) const;
  bool IsSkinEquipNow() const;
  bool IsPurchaseType(std::string_view skinItemKey) const;
  bool IsWaitGetPurchaseItem(std::string_view skinItemKey) const;  // bought, but still in the mailbox
  bool IsSkinMakerSkin(std::string_view skinItemKey) const;
};

class SkinWeaponCheckSystem {
 public:
  bool IsHaveInventory(std::string_view weaponItemKey) const;
  bool IsEquip(std::string_view weaponItemKey) const;
  bool IsWaitGetPurchaseItem(std::string_view weaponItemKey) const;
  bool IsSkinWeaponMaker(std::string_view weaponItemKey) const;
};

class SkinMakerLevelConditionSystem {
 public:
  bool IsCorrectLevelCondition(int levelCondition) const;
};

class SkinFirstGetSystem {
 public:
  // For items that came in outside the skin screens: brings stats and screens up to date.
  void OnCheckFirstGetSkinAndSkinWeaponItem(const std::vector<ItemInventoryData>& itemList);
};

}  // namespace Tessera
