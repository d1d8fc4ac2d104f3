#include "items/item_holdings.h"

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "core/text/language_system.h"
#include "items/item_table.h"
#include "items/reward_lists.h"

namespace Tessera {

namespace {

using Inventory = OrderedMap<std::string, ItemInventoryData>;

ItemTypeEnum TypeOf(std::string_view itemKey) {
  const ItemInfo* info = ItemSTO::GetInstance().Dic.Find(itemKey);
  return info ? info->Item_Type : ItemTypeEnum::None;
}

ItemInventoryData* EntryOf(std::string_view itemKey) {
  Inventory* inventory = InventoryOf(TypeOf(itemKey));
  return inventory ? inventory->Find(itemKey) : nullptr;
}

bool ReportBlank(std::string_view itemKey, std::string_view report) {
  if (!IsBlank(itemKey)) return false;
  CustomLog::ErrorStop(std::string(report) + std::string(itemKey));
  return true;
}

// Returns the name of the inventory for error reports.
std::string_view NameOf(ItemTypeEnum itemType) {
  switch (itemType) {
    case ItemTypeEnum::Weapon:
    case ItemTypeEnum::Armor:
    case ItemTypeEnum::Glove:
    case ItemTypeEnum::Helmet:
      return "EquipmentInventory";
    case ItemTypeEnum::Artifact:
      return "ArtifactInventory";
    case ItemTypeEnum::ActiveSkill:
    case ItemTypeEnum::PassiveSkill:
      return "SkillInventory";
    case ItemTypeEnum::Skin:
      return "SkinInventory";
    default:
      return "Inventory";
  }
}

// Returns the error report for a type of item that can't be spent. Empty if the type can be spent.
std::string_view UnspendableReport(ItemTypeEnum itemType) {
  switch (itemType) {
    case ItemTypeEnum::Partner:
    case ItemTypeEnum::PartnerWeapon:
    case ItemTypeEnum::PartnerSkill:
      return "Not Use Partner or Etc";
    case ItemTypeEnum::PetFairy:
      return "Not Use PetFairy";
    case ItemTypeEnum::None:
    case ItemTypeEnum::Collection:
    case ItemTypeEnum::Calculate:
    case ItemTypeEnum::WeaponSkin:
    case ItemTypeEnum::Pet:
      return "OnUseItemFromInventory Fault Type : ";
    default:
      return "";
  }
}

}  // namespace

Inventory* InventoryOf(ItemTypeEnum itemType) {
  PlayerInventoryData* player = GetData::PlayerInventoryData();
  if (!player) return nullptr;
  const auto dictionary = [](PlayerInventoryData::Inventory& inventory) {
    return inventory ? &*inventory : nullptr;
  };
  switch (itemType) {
    case ItemTypeEnum::Inventory:
    case ItemTypeEnum::Point:
    case ItemTypeEnum::RandomBox:
    case ItemTypeEnum::EnchantStone:
    case ItemTypeEnum::MonsterMaterial:
    case ItemTypeEnum::SkillStone:
      return dictionary(player->ItemInventoryDic);
    case ItemTypeEnum::Weapon:
    case ItemTypeEnum::Armor:
    case ItemTypeEnum::Glove:
    case ItemTypeEnum::Helmet:
      return dictionary(player->EquipmentInventoryDic);
    case ItemTypeEnum::Artifact:
      return dictionary(player->ArtifactInventoryDic);
    case ItemTypeEnum::ActiveSkill:
    case ItemTypeEnum::PassiveSkill:
      return dictionary(player->SkillInventoryDic);
    case ItemTypeEnum::Skin:
      return dictionary(player->SkinInventoryDic);
    case ItemTypeEnum::WeaponSkin:
      return dictionary(player->SkinWeaponInventoryDic);
    case ItemTypeEnum::Pet:
      return dictionary(player->PetInventoryDic);
    case ItemTypeEnum::Partner:
      return dictionary(player->PartnerInventoryDic);
    case ItemTypeEnum::None:
    case ItemTypeEnum::Collection:
    case ItemTypeEnum::Calculate:
    case ItemTypeEnum::PetFairy:
    case ItemTypeEnum::PartnerWeapon:
    case ItemTypeEnum::PartnerSkill:
      return nullptr;
  }
  return nullptr;
}

// --- Queries

int64_t ItemGetInventorySystem::GetItemAmount(std::string_view itemKey) {
  const ItemInventoryData* entry = EntryOf(itemKey);
  return entry ? entry->Amount : 0;
}

bool ItemGetInventorySystem::IsHaveItem(std::string_view itemKey) {
  return !ReportBlank(itemKey, "IsHaveItem Fault Key : ") && GetItemAmount(itemKey) > 0;
}

bool ItemGetInventorySystem::IsEnoughItem(std::string_view itemKey, int64_t needAmount) {
  return (ReportBlank(itemKey, "IsEnoughItem Fault Key") ? 0 : GetItemAmount(itemKey)) >= needAmount;
}

bool ItemGetInventorySystem::IsNotEnoughItem(std::string_view itemKey, int64_t needAmount) {
  return ReportBlank(itemKey, "IsNotEnoughItem > FaultKey > ") || GetItemAmount(itemKey) < needAmount;
}

bool ItemGetInventorySystem::IsEnoughItemList(const ItemList& needItemList) {
  for (const ItemInventoryData& need : ItemInventoryDataListMergeSystem::GetMergeToUniqueList(needItemList))
    if (!IsEnoughItem(need.ItemKey, need.Amount)) return false;
  return true;
}

ItemInventoryData* ItemGetInventorySystem::GetItemInventoryData(std::string_view itemKey) {
  switch (TypeOf(itemKey)) {
    case ItemTypeEnum::ActiveSkill:
    case ItemTypeEnum::PassiveSkill:
    case ItemTypeEnum::WeaponSkin:
    case ItemTypeEnum::Partner:
      return nullptr;
    default:
      return EntryOf(itemKey);
  }
}

// --- Spending

void ItemUseInventorySystem::OnUseItemFromInventory(std::string_view itemKey, int64_t useAmount) {
  const std::string key(itemKey);
  if (useAmount <= 0) return CustomLog::ErrorStop("Fault zero Item : " + key);
  const ItemInfo* info = ItemSTO::GetInstance().Dic.Find(itemKey);
  if (!info) return Alert::FlowNotice::Key("Lang_Default_UI_Not_Enough_Goods");
  if (const std::string_view why = UnspendableReport(info->Item_Type); !why.empty())
    return CustomLog::ErrorStop(std::string(why) + key);

  ItemInventoryData* entry = EntryOf(itemKey);
  if (!entry)
    return CustomLog::ErrorStop("OnUseIn" + std::string(NameOf(info->Item_Type)) +
                                " Fault Key itemKey : " + key);
  if (entry->Amount < useAmount) return Alert::FlowNotice::Key("Lang_Ability_Inventory_UI_Not_Enough_Item");
  entry->Amount -= useAmount;
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
}

void ItemUseInventorySystem::OnUseItemListFromInventory(const ItemList& needItemList) {
  for (const ItemInventoryData& need : needItemList) OnUseItemFromInventory(need.ItemKey, need.Amount);
}

void ItemUseInventorySystem::OnAllUseItemFromInventory(std::string_view itemKey) {
  Inventory* inventory = InventoryOf(ItemTypeEnum::Inventory);
  if (ItemInventoryData* entry = inventory ? inventory->Find(itemKey) : nullptr) entry->Amount = 0;
}

}  // namespace Tessera
