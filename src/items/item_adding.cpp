#include "items/item_adding.h"

#include <utility>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/stage/progress_records.h"
#include "companions/partners/partner_weapons.h"
#include "companions/partners/partners.h"
#include "companions/skins/skin_data.h"
#include "core/data/custom_log.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/numbers.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "stats/formulas/stage_rewards.h"
#include "stats/player_level.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

namespace ItemToInventorySystem {
static void SetInventoryTypeToInventory(std::string_view itemKey, int64_t itemAmount, const ItemInfo& info);
static void SetPointToInventory(std::string_view itemKey, int64_t itemAmount);
static void SetEquipmentToInventory(std::string_view itemKey, int64_t itemAmount, ItemTypeEnum itemType);
static void SetArtifactToInventory(std::string_view itemKey, int64_t itemAmount);
static void SetSkillToInventory(std::string_view itemKey, int64_t itemAmount);
static void SetCollectedToInventory(std::string_view itemKey, int64_t itemAmount, ItemTypeEnum itemType);
}  // namespace ItemToInventorySystem

namespace {

void NotifyFull(std::string_view itemKey) {
  Alert::FlowNotice::Text(
      GetWord::Key("Lang_Item_Inventory_Notice_Max_Item_Name", {GetWord::ItemName(itemKey)}));
}

ItemInventoryData* EntryOf(ItemTypeEnum itemType, std::string_view itemKey) {
  auto* inventory = InventoryOf(itemType);
  return inventory ? inventory->Find(itemKey) : nullptr;
}

}  // namespace

void ItemToInventorySystem::OnAddItemToInventory(std::string_view itemKey, int64_t itemAmount) {
  if (itemAmount < 0) return CustomLog::ErrorStop("Negative amount of " + std::string(itemKey));
  if (itemAmount > SettingSTO::ItemAmountAddLimit) {
    NotifyFull(itemKey);
    ServerManager::GetInstance().EventLogSys.OnInventoryAddOverflow(itemKey, itemAmount);
    itemAmount = SettingSTO::ItemAmountAddLimit;
  }
  const ItemInfo* info = ItemSTO::GetInstance().Dic.Find(itemKey);
  if (!info) return CustomLog::ErrorStop("Unknown item key " + std::string(itemKey));

  switch (info->Item_Type) {
    case ItemTypeEnum::Inventory:
    case ItemTypeEnum::RandomBox:
    case ItemTypeEnum::EnchantStone:
    case ItemTypeEnum::MonsterMaterial:
    case ItemTypeEnum::SkillStone:
      return SetInventoryTypeToInventory(itemKey, itemAmount, *info);
    case ItemTypeEnum::Point:
      return SetPointToInventory(itemKey, itemAmount);
    case ItemTypeEnum::Weapon:
    case ItemTypeEnum::Armor:
    case ItemTypeEnum::Glove:
    case ItemTypeEnum::Helmet:
      return SetEquipmentToInventory(itemKey, itemAmount, info->Item_Type);
    case ItemTypeEnum::Artifact:
      return SetArtifactToInventory(itemKey, itemAmount);
    case ItemTypeEnum::ActiveSkill:
    case ItemTypeEnum::PassiveSkill:
      return SetSkillToInventory(itemKey, itemAmount);
    case ItemTypeEnum::Skin:
    case ItemTypeEnum::WeaponSkin:
    case ItemTypeEnum::Pet:
      return SetCollectedToInventory(itemKey, itemAmount, info->Item_Type);
    case ItemTypeEnum::Partner:
      return PartnerRecordSystem::OnAddPartner(itemKey, itemAmount);
    case ItemTypeEnum::PartnerWeapon:
      return PartnerWeaponRecordSystem::OnAddPartnerWeapon(itemKey, itemAmount);
    case ItemTypeEnum::PetFairy:
      return CustomLog::ErrorStop("Not Use PetFairy / Other Script And New Type List");
    case ItemTypeEnum::None:
    case ItemTypeEnum::Collection:
    case ItemTypeEnum::Calculate:
    case ItemTypeEnum::PartnerSkill:
      return;
  }
}

void ItemToInventorySystem::OnAddItemListToInventory(const ItemList& itemList) {
  for (const ItemInventoryData& item : itemList) OnAddItemToInventory(item.ItemKey, item.Amount);
}

void ItemToInventorySystem::OnAddItemListToInventory(const std::vector<std::string>& itemList) {
  for (const std::string& itemKey : itemList) OnAddItemToInventory(itemKey, 1);
}

ItemList ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(std::string_view itemPackageKey) {
  const ItemList items = ItemPackSystem::GetItemPackList(itemPackageKey);
  OnAddItemListToInventory(items);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return items;
}

void ItemToInventorySystem::SetInventoryTypeToInventory(std::string_view itemKey, int64_t itemAmount,
                                                        const ItemInfo& info) {
  auto* inventory = InventoryOf(info.Item_Type);
  if (!inventory) return;
  ItemInventoryData* entry = inventory->Find(itemKey);
  if (!entry) {
    (*inventory)[itemKey] = {
        .ItemKey = std::string(itemKey), .ItemType = info.Item_Type, .IsGet = true, .Amount = itemAmount};
    return;
  }
  if (entry->Amount > SettingSTO::ItemAmountTotalLimit) {
    NotifyFull(itemKey);
    ServerManager::GetInstance().EventLogSys.OnInventoryOverflow(itemKey, itemAmount);
    return;
  }
  entry->Amount = Plus(entry->Amount, itemAmount);
}

void ItemToInventorySystem::SetPointToInventory(std::string_view itemKey, int64_t itemAmount) {
  if (itemKey == "Item_Exp") return PlayerLevelSystem::OnAddExp(itemAmount);
  if (itemKey == "Item_Stage_Gold")
    OnAddItemToInventory("Item_Gold", ItemStageGoldConvertSystem::GetDefaultStageGoldAmount(itemAmount));
}

void ItemToInventorySystem::SetEquipmentToInventory(std::string_view itemKey, int64_t itemAmount,
                                                    ItemTypeEnum itemType) {
  ItemInventoryData* entry = EntryOf(itemType, itemKey);
  if (!entry) return Alert::FlowNotice::Text(GetWord::Key("Lang_Default_Key_Error") + std::string(itemKey));
  entry->IsGet = true;
  entry->Amount = Plus(entry->Amount, itemAmount);
}

void ItemToInventorySystem::SetArtifactToInventory(std::string_view itemKey, int64_t itemAmount) {
  ItemInventoryData* entry = EntryOf(ItemTypeEnum::Artifact, itemKey);
  if (!entry) return CustomLog::DevelopWarning("No artifact " + std::string(itemKey));
  entry->Amount = Plus(entry->Amount, itemAmount);
  if (std::exchange(entry->IsGet, true)) return;
  // A relic adds to the stats from its first copy on.
  StatArtifactInventorySystem::SetArtifactCalculateToDic();
}

// Doesn't set IsGet: a skill counts as owned only once it is raised to its first level.
void ItemToInventorySystem::SetSkillToInventory(std::string_view itemKey, int64_t itemAmount) {
  ItemInventoryData* entry = EntryOf(ItemTypeEnum::ActiveSkill, itemKey);
  if (!entry) return CustomLog::ErrorStop("SetSkillToInventory Fault Key : " + std::string(itemKey));
  entry->Amount = Plus(entry->Amount, itemAmount);
}

void ItemToInventorySystem::SetCollectedToInventory(std::string_view itemKey, int64_t itemAmount,
                                                    ItemTypeEnum itemType) {
  auto* inventory = InventoryOf(itemType);
  if (!inventory) return;
  if (ItemInventoryData* entry = inventory->Find(itemKey)) {
    entry->Amount = Plus(entry->Amount, itemAmount);
    return;
  }
  const int isPet = itemType == ItemTypeEnum::Pet;  // pets start at level 1 of class 1
  (*inventory)[itemKey] = {.ItemKey = std::string(itemKey),
                           .ItemType = itemType,
                           .IsGet = true,
                           .Amount = itemAmount,
                           .Level = isPet,
                           .ClassLevel = isPet};
  SkinFirstGetSystem::OnCheckFirstGetSkinAndSkinWeaponItem(itemType);
}

void ItemStatPointSystem::SetAddLevelUpStatPoint() {
  ItemToInventorySystem::OnAddItemToInventory("Item_Stat_Point", SettingSTO::LevelUpGiftStatPointAmount);
}

int64_t ItemStageGoldConvertSystem::GetDefaultStageGoldAmount(int64_t itemAmount) {
  const MainStagePlayData* stages = GetData::PlayerMainStageData();
  const int stageLevel = stages ? stages->StageLevel : 1;
  return Times(itemAmount, Calculation::StageRewardConvertSystem::GetStagePerToGold(stageLevel));
}

void ItemStageGoldConvertSystem::OnSetStageGoldToGold(ItemList& rewardItemList) {
  for (ItemInventoryData& item : rewardItemList)
    if (item.ItemKey == "Item_Stage_Gold") item.Amount = GetDefaultStageGoldAmount(item.Amount);
}

}  // namespace Tessera
