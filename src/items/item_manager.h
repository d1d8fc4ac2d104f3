// Everything about items. Features give, ask and take through here:
//
//   ItemManager& items = ItemManager::GetInstance();
//   ItemToInventorySystem::OnAddItemListToInventory(ItemPackSystem::GetItemPackList(packKey));
//   if (ItemGetInventorySystem::IsEnoughItem("Item_Gold", price))
//     ItemUseInventorySystem::OnUseItemFromInventory("Item_Gold", price);
#pragma once

#include "core/managers/singleton.h"
#include "items/ad_pass.h"
#include "items/equipment.h"
#include "items/idle_reward.h"
#include "items/item_adding.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/reward_lists.h"

namespace Tessera {

class ItemManager : public Singleton<ItemManager> {
 public:
  ItemTreasureBoxOpenForceSaveSystem TreasureBoxOpenForceSaveSys;

  IdleRewardSystem IdleRewardSys;
};

}  // namespace Tessera
