// Everything about items. Features give, ask and take through here:
//
//   ItemManager& items = ItemManager::GetInstance();
//   ItemToInventorySystem::OnAddItemListToInventory(ItemPackSystem::GetItemPackList(packKey));
//   if (ItemGetInventorySystem::IsEnoughItem("Item_Gold", price))
//     ItemUseInventorySystem::OnUseItemFromInventory("Item_Gold", price);
#pragma once

#include "core/managers/singleton.h"
#include "items/item_boxes.h"

namespace Tessera {

class ItemManager : public Singleton<ItemManager> {
 public:
  ItemTreasureBoxOpenForceSaveSystem TreasureBoxOpenForceSaveSys;
};

}  // namespace Tessera
