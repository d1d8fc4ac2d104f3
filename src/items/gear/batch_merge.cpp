#include "items/gear/batch_merge.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_growth.h"
#include "items/popups/item_look.h"

namespace Tessera {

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
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic) {
    const int64_t count = piece.ItemType == kind ? GetMergeCount(key, piece) : 0;
    if (count > 0) ItemEquipmentMergeSystem::OnItemMerge(key, count);
  }
  EquipmentChangeSystem::OnMerged(EnumName(kind));
  Alert::FlowNotice::Key("Lang_Equipment_Inventory_UI_Batch_Merge_Complete");
}

}  // namespace Tessera
