#include "items/gear/batch_merge.h"

#include <algorithm>
#include <numeric>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "core/data/resource_load_system.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_growth.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "mainscreen/triumph.h"

namespace Tessera {

namespace {

// The best piece on the stage, and below it what else came out.
void ShowMade(const ItemList& bestFirst) {
  constexpr size_t kMostThings = 5;
  const ItemInventoryData& best = bestFirst.front();
  Triumph triumph{.title = GetWord::Key("Lang_Equipment_Inventory_UI_Batch_Merge_Complete"),
                  .figure = GetSprite::Path("Grand/" + best.ItemKey),
                  .name = GetWord::ItemName(best.ItemKey),
                  .gain = "+" + NumberSystem::Grouped(double(best.Amount)),
                  .sound = "Sound_Merge"};
  if (bestFirst.size() > 1) {
    const int64_t all =
        std::accumulate(bestFirst.begin(), bestFirst.end(), int64_t(0),
                        [](int64_t sum, const ItemInventoryData& piece) { return sum + piece.Amount; });
    triumph.thingsTitle = GetWord::Key("Lang_Gacha_UI_Haul", {NumberSystem::Grouped(double(all))});
    triumph.things = ThingsOf(bestFirst);
    triumph.things.resize(std::min(triumph.things.size(), kMostThings));
  }
  Screen<TriumphUIManager>().OnOpenUI(triumph);
}

}  // namespace

int64_t BatchMergeUISystem::GetMergeCount(std::string_view itemKey, const ItemInventoryData& piece) {
  const int64_t count =
      piece.IsGet && !piece.IsLock ? ItemEquipmentMergeSystem::GetMaxMergeCount(itemKey) : 0;
  return count > 0 && !ItemEquipmentSystem::GetNextItemKey(itemKey).empty() ? count : 0;
}

Missing BatchMergeUISystem::MissingForBatchMerge(ItemTypeEnum kind) {
  return std::ranges::any_of(*GetData::PlayerInventoryData()->EquipmentInventoryDic,
                             [kind](const auto& entry) {
                               return entry.second.ItemType == kind &&
                                      GetMergeCount(entry.first, entry.second) > 0;
                             })
             ? ""
             : "Lang_Equipment_Inventory_UI_Batch_Merge_None";
}

void BatchMergeUISystem::OnBatchMergeButtonClick(ItemTypeEnum kind) {
  ItemList pieces;
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic)
    if (piece.ItemType == kind && GetMergeCount(key, piece) > 0) pieces.push_back(piece);
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"),
      {GetWord::Key("Lang_Equipment_Inventory_UI_Merge_Aleart"), {Speaker::Bardo, ThingsOf(pieces)}},
      [kind] { OnBatchMerge(kind); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void BatchMergeUISystem::OnBatchMerge(ItemTypeEnum kind) {
  if (ButtonExtension::IsRefused(MissingForBatchMerge(kind))) return;
  const auto& pieces = *GetData::PlayerInventoryData()->EquipmentInventoryDic;
  auto before = pieces;
  for (const auto& [key, piece] : pieces) {
    const int64_t count = piece.ItemType == kind ? GetMergeCount(key, piece) : 0;
    if (count > 0) ItemEquipmentMergeSystem::OnItemMerge(key, count);
  }
  ItemList made;  // and not merged any further; the last of its kind is the best
  for (const auto& [key, piece] : pieces)
    if (const int64_t more = piece.Amount - before[key].Amount; more > 0)
      made.push_back({.ItemKey = key, .Amount = more});
  EquipmentChangeSystem::OnMerged(EnumName(kind));
  std::ranges::reverse(made);
  ShowMade(made);
}

}  // namespace Tessera
