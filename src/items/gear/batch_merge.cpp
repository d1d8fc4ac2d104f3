#include "items/gear/batch_merge.h"

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "core/screens/alert.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_growth.h"

namespace Tessera {

void BatchMergeUISystem::OnBatchMergeButtonClick(ItemTypeEnum kind) {
  Alert::ChoicePopup::Open(
      GetWord::Key("Lang_Default_Notice"), GetWord::Key("Lang_Equipment_Inventory_UI_Merge_Aleart"),
      [kind] { OnBatchMerge(kind); }, GetWord::Key("Lang_Default_UI_Enter_Button"));
}

void BatchMergeUISystem::OnBatchMerge(ItemTypeEnum kind) {
  bool isMerged = false;
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic) {
    if (piece.ItemType != kind || !piece.IsGet || piece.IsLock) continue;
    const int64_t count = ItemEquipmentMergeSystem::GetMaxMergeCount(key);
    if (count == 0 || ItemEquipmentSystem::GetNextItemKey(key).empty()) continue;
    ItemEquipmentMergeSystem::OnItemMerge(key, count);
    isMerged = true;
  }
  if (!isMerged) return Alert::FlowNotice::Key("Lang_Equipment_Inventory_UI_Batch_Merge_None");
  EquipmentChangeSystem::OnMerged(EnumName(kind));
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Merge");
  Alert::FlowNotice::Key("Lang_Equipment_Inventory_UI_Batch_Merge_Complete");
}

}  // namespace Tessera
