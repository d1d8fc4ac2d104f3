#include "items/item_boxes.h"

#include <numeric>

#include "account/save_load_manager.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/number_system.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "items/item_box_table.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/summon/draw_chances.h"

namespace Tessera {

namespace {

struct BoxesSinceSave {
  int64_t count = 0;
};
std::vector<double> Weights(const std::vector<ItemBoxDropRowData>& rows) {
  std::vector<double> weights;
  for (const ItemBoxDropRowData& row : rows) weights.push_back(row.Drop_Rate);
  return weights;
}

}  // namespace

ItemList ItemBoxConsumeSystem::GetDropItemList(std::string_view boxItemKey, int64_t itemAmount) {
  ItemList items;
  const auto* rows = ItemBoxSTO::GetInstance().ItemBoxDropDic.Find(boxItemKey);
  if (!rows || rows->empty()) return items;
  const std::vector<double> weights = Weights(*rows);
  for (int64_t i = 0; i < itemAmount; ++i) {
    const ItemBoxDropRowData& row = (*rows)[size_t(GetChance::WeightRandomIndex(weights))];
    items.push_back({.ItemKey = row.Drop_Item_Key, .Amount = row.Drop_Item_Amount});
  }
  return items;
}

std::vector<PopupItem> ItemBoxConsumeSystem::ChancesOf(std::string_view boxItemKey) {
  const auto* rows = ItemBoxSTO::GetInstance().ItemBoxDropDic.Find(boxItemKey);
  if (!rows) return {};
  const std::vector<double> weights = Weights(*rows);
  std::vector<PopupItem> chances;
  for (const ItemBoxDropRowData& row : *rows) {
    chances.push_back(ThingOf(row.Drop_Item_Key, InPercent(row.Drop_Rate, weights)));
    if (row.Drop_Item_Amount > 1)
      chances.back().name += " ×" + NumberSystem::Grouped(double(row.Drop_Item_Amount));
  }
  return chances;
}

bool ItemBoxConsumeSystem::IsOpenable(std::string_view boxItemKey) {
  return ItemBoxSTO::GetInstance().ItemBoxDropDic.Has(boxItemKey);
}

ItemList ItemBoxTreasureBoxDropSystem::GetTreasureBoxItemList(int kills) {
  ItemList boxes;
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  const ItemBoxRowData* row = ItemBoxSTO::GetInstance().ItemBoxDic.Find("Treasure_box");
  if (!player || !row) return boxes;
  // Rolls all kills together, because the reward for a day away covers tens of thousands of them.
  int64_t left = Chance().Hits(kills, player->BattleDataUse.GetTreasureChance);
  double weight = std::accumulate(row->Drop_Rates.begin(), row->Drop_Rates.end(), 0.);
  for (size_t i = 0; i < row->Box_Item_Keys.size() && left > 0 && weight > 0; ++i) {
    const int64_t amount = Chance().Hits(left, row->Drop_Rates.at(i) / weight);
    if (amount > 0) boxes.push_back({.ItemKey = row->Box_Item_Keys[i], .Amount = amount});
    left -= amount;
    weight -= row->Drop_Rates[i];
  }
  return boxes;
}

void ItemTreasureBoxOpenForceSaveSystem::OnCheckAndWait(std::string_view itemKey, int64_t itemAmount) {
  for (const std::string_view high :
       {"Item_Treasure_box_Tier11", "Item_Treasure_box_Tier12", "Item_Treasure_box_Tier13",
        "Item_Treasure_box_Tier14", "Item_Treasure_box_Tier15"})
    if (itemKey == high) RunData<BoxesSinceSave>().count += itemAmount;
}

void ItemTreasureBoxOpenForceSaveSystem::OnCheckAndSave() {
  constexpr int64_t kMany = 51;
  int64_t& count = RunData<BoxesSinceSave>().count;
  if (count < kMany) return;
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("TreasureBoxOpenSave");
  count = 0;
}

}  // namespace Tessera
