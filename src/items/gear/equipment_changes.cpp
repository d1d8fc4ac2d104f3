#include "items/gear/equipment_changes.h"

#include <algorithm>

#include "core/screens/ui_manager.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "social/snapshots/avatar_profile.h"
#include "stats/player_battle_data.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {

void EquipmentChangeSystem::OnEquipped(std::string_view itemKey) {
  Screen<EquipmentInventoryUIManager>().OnRefreshUICurrentTab(itemKey);
  StatEquipmentEquipToDicSystem::SetEquipCalculateToDic(itemKey);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  ServerAvatarDataSaveSystem::OnSaveWait();
}

void EquipmentChangeSystem::OnRaised(std::string_view itemKey) {
  Screen<EquipmentInventoryUIManager>().OnRefreshUICurrentTab(itemKey);
  StatEquipmentEquipToDicSystem::SetEquipCalculateToDic(itemKey);
  StatEquipmentEndowToDicSystem::SetHaveCalculateToDic(itemKey);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
}

void EquipmentChangeSystem::OnMerged(std::string_view itemKey) {
  Screen<EquipmentInventoryUIManager>().OnRefreshUICurrentTab(itemKey);
  StatEquipmentEndowToDicSystem::SetHaveCalculateToDic(itemKey);
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
}

void EquipmentChangeSystem::OnReceived(std::string_view gachaKey) {
  Screen<EquipmentInventoryUIManager>().OnRefreshUICurrentTab(gachaKey);
  StatGachaToStatDicSystem::OnAddToDicByGachaKey(gachaKey);
}

void EquipmentChangeSystem::OnReceived(const ItemList& items) {
  for (const ItemTypeEnum kind :
       {ItemTypeEnum::Weapon, ItemTypeEnum::Armor, ItemTypeEnum::Glove, ItemTypeEnum::Helmet})
    if (std::ranges::find(items, kind, [](const auto& item) { return EquipmentTypeOf(item.ItemKey); }) !=
        items.end())
      OnReceived("Item_Gacha_" + std::string(EnumName(kind)));
}

}  // namespace Tessera
