#include "items/gear/equipment_growth.h"

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "items/gear/equipment.h"
#include "items/item_info.h"
#include "quests/quest_tracker.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {

namespace {

// Logs the piece if it has one of the two highest grades. Call when the player gets it for the first time.
void OnCheckSetItemClassGetLog(std::string_view itemKey) {
  const int grade = ItemDataInfoSystem::GetItemClassGrade(itemKey);
  if (grade == 6) ServerManager::GetInstance().EventLogSys.OnClass6GetItemLog(itemKey);
  if (grade == 7) ServerManager::GetInstance().EventLogSys.OnClass7GetItemLog(itemKey);
}

}  // namespace

const EquipmentEnchantInfo* ItemEquipmentEnchantSystem::GetEnchantInfo(int level) {
  const EquipmentEnchantInfo* info = EquipmentSTO::GetInstance().EnchantInfoDic.Find(level);
  if (!info) CustomLog::ErrorStop("Fault Equip Enchant");
  return info;
}

const EquipmentEnchantInfo* ItemEquipmentEnchantSystem::GetMissingEnchantment(std::string_view itemKey) {
  const int level = EquipmentInventoryRecordSystem::GetEquipItemLevel(itemKey);
  const bool isMissing =
      ItemEquipmentSystem::IsEnchantLevelNow(level) && !ItemEquipmentSystem::IsEnchantClear(itemKey);
  return isMissing ? GetEnchantInfo(level) : nullptr;
}

Price ItemEquipmentEnchantSystem::GetPriceOfLevel(std::string_view itemKey) {
  const int level = EquipmentInventoryRecordSystem::GetEquipItemLevel(itemKey);
  return {ItemEquipmentSystem::GetEquipInfo(itemKey)->Upgrade_Use_Item,
          Calculation::EquipEnchantSystem::GetNeedEnchantItemAmount(level, itemKey)};
}

void ItemEquipmentEnchantSystem::OnSetItemLevelUp(std::string_view itemKey) {
  if (ItemInventoryData* piece = ItemEquipmentSystem::GetEquipInventoryData(itemKey)) ++piece->Level;
}

void ItemEquipmentEnchantSystem::OnSetItemClassLevelUp(std::string_view itemKey) {
  if (ItemInventoryData* piece = ItemEquipmentSystem::GetEquipInventoryData(itemKey))
    piece->EnchantLevel = piece->Level;
}

int64_t ItemEquipmentMergeSystem::GetMaxMergeCount(std::string_view itemKey) {
  const EquipmentInfo* info = ItemEquipmentSystem::GetEquipInfo(itemKey);
  return info ? ItemEquipmentSystem::GetEquipHaveItemAmount(itemKey) / info->Merge_Need_Amount : 0;
}

bool ItemEquipmentMergeSystem::IsEquipSlotLock(std::string_view itemKey) {
  const ItemInventoryData* piece = ItemEquipmentSystem::GetEquipInventoryData(itemKey);
  if (!piece) CustomLog::ErrorStop("IsEquipSlotLock Fault Key : " + std::string(itemKey));
  return piece && piece->IsLock;
}

void ItemEquipmentMergeSystem::OnItemMerge(std::string_view itemKey, int64_t count) {
  if (count < 1 || count > GetMaxMergeCount(itemKey))
    return Alert::FlowNotice::Key("Lang_Default_UI_Not_Enough_Equipment");
  const std::string next = ItemEquipmentSystem::GetNextItemKey(itemKey);
  if (next.empty()) return;
  const int64_t needed = ItemEquipmentSystem::GetEquipInfo(itemKey)->Merge_Need_Amount * count;
  ItemEquipmentSystem::SetEquipItemUse(itemKey, needed);
  const bool isNew = ItemEquipmentSystem::SetEquipItemGet(next, count);
  QuestTracker::Set(QuestConditionTargetEnum::Merge_Equip_Count, double(count), QuestAddType::Add);
  if (isNew) OnCheckSetItemClassGetLog(next);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
}

}  // namespace Tessera
