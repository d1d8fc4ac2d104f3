// The one way into the player's inventory. What an item is decides where it goes.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "items/item_table.h"

namespace Tessera {

class ItemToInventorySystem {
 public:
  // Adding 0 of an item that isn't there yet makes its entry, for those who want to watch it.
  void OnAddItemToInventory(std::string_view itemKey, int64_t itemAmount);
  void OnAddItemListToInventory(const ItemList& itemList);
  // One of each.
  void OnAddItemListToInventory(const std::vector<std::string>& itemList);
  void OnAddItemStructListToInventory(const std::vector<ItemInventoryStruct>& itemList);
  // Rolls the pack and returns what was added.
  ItemList OnGetItemListAndAddPackItemToInventory(std::string_view itemPackageKey);

 private:
  void SetInventoryTypeToInventory(std::string_view itemKey, int64_t itemAmount, const ItemInfo& info);
  void SetPointToInventory(std::string_view itemKey, int64_t itemAmount);
  void SetEquipmentToInventory(std::string_view itemKey, int64_t itemAmount, ItemTypeEnum itemType);
  void SetArtifactToInventory(std::string_view itemKey, int64_t itemAmount);
  void SetSkillToInventory(std::string_view itemKey, int64_t itemAmount);
  void SetCollectedToInventory(std::string_view itemKey, int64_t itemAmount, ItemTypeEnum itemType);
};

class ItemStatPointSystem {
 public:
  // For one level gained.
  void SetAddLevelUpStatPoint();
};

// "Item_Stage_Gold" is worth more gold the further the player got.
class ItemStageGoldConvertSystem {
 public:
  int64_t GetDefaultStageGoldAmount(int64_t itemAmount) const;
  // The lines keep their key, so that the reward shows the gold beside its own picture.
  void OnSetStageGoldToGold(ItemList& rewardItemList) const;
};

}  // namespace Tessera
