// Everything about items. Features give, ask and take through here:
//
//   ItemManager& items = ItemManager::GetInstance();
//   items.ItemToInventorySys.OnAddItemListToInventory(items.PackSys.GetItemPackList(packKey));
//   if (items.ItemGetInventorySys.IsEnoughItem("Item_Gold", price))
//     items.ItemUseInventorySys.OnUseItemFromInventory("Item_Gold", price);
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
  bool isDone = false;

  void OnInit() { isDone = true; }

  // --- The table

  ItemDataInfoSystem DataInfoSys;
  ItemFrameBackgroundImageSystem FrameBackgroundImageSys;
  ItemStarGradeSystem StarGradeSys;
  ItemCheckSystem CheckSys;

  // --- The inventory

  ItemToInventorySystem ItemToInventorySys;
  ItemGetInventorySystem ItemGetInventorySys;
  ItemUseInventorySystem ItemUseInventorySys;
  ItemStatPointSystem StatPointSys;
  ItemAdPassSystem AdPassSys;
  ItemStageGoldConvertSystem StageGoldConvertSys;
  ItemTreasureBoxOpenForceSaveSystem TreasureBoxOpenForceSaveSys;

  // --- Rewards and prices

  ItemPackSystem PackSys;
  ItemDropChanceSystem DropChanceSys;
  ItemInventoryDataListMergeSystem InventoryDataListMergeSys;
  ItemMultipleSystem MultipleSys;
  ItemCalculateSystem CalculateSys;
  ItemGoldLimitSystem GoldLimitSys;
  ItemHistorySystem HistorySys;
  IdleRewardSystem IdleRewardSys;
  TypeConverterSystem TypeConverterSys;

  // --- Equipment

  ItemEquipmentSystem EquipmentSys;
  ItemWeaponEquipSystem WeaponEquipSys;
};

}  // namespace Tessera
