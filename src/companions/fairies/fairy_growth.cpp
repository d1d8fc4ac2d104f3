#include "companions/fairies/fairy_growth.h"

#include <algorithm>
#include <set>

#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "engine/numbers.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/price.h"
#include "items/reward_lists.h"
#include "stats/formulas/companion_formulas.h"

namespace Tessera {

namespace {

using namespace PetFairyDataInfoSystem;

ItemList CostOfLevel(const PetFairyInfo& info, int level) {
  ItemList items = ItemPackSystem::GetItemPackList(info.Need_Level_Up_Base_Pack_Key);
  const float times = Calculation::CalculationPetFairyLevelUpItemPowSystem::GetLevelUpPowPer(level, info);
  ItemCalculateSystem::RefItemListToMultiple(items, ToInteger<int>(times));
  return items;
}

void Append(ItemList& items, const ItemList& more) {
  items.insert(items.end(), more.begin(), more.end());
}

}  // namespace

// --- Levels

ItemList PetFairyLevelUpSystem::GetLevelUpNeedItemList(int fairyId) {
  const ItemInventoryData* fairy = GetPetFairyInventoryData(fairyId);
  const PetFairyInfo* info = fairy ? GetFairyInfo(fairy->ItemKey) : nullptr;
  return info ? CostOfLevel(*info, fairy->Level) : ItemList();
}

ItemList PetFairyLevelUpSystem::GetLevelUpUseItemList(std::string_view fairyKey, int fairyLevel) {
  ItemList items;
  if (const PetFairyInfo* info = GetFairyInfo(fairyKey))
    for (int level = fairyLevel - 1; level > 0; --level) Append(items, CostOfLevel(*info, level));
  return items;
}

bool PetFairyLevelUpSystem::OnUpgradeLevel(int fairyId) {
  if (PetFairyCheckSystem::IsMaxLevel(fairyId)) {
    UpdateManager::GetInstance().ButtonRepeatSys.OnStopRepeat();
    return false;
  }
  const ItemList needed = GetLevelUpNeedItemList(fairyId);
  if (ButtonExtension::IsRefused(MissingFor(needed))) return false;
  ItemUseInventorySystem::OnUseItemListFromInventory(needed);
  ++GetPetFairyInventoryData(fairyId)->Level;
  PetFairyEquipSystem::OnStrengthChanged();
  return true;
}

// --- Tiers and enchantment

const FairyMerge PetFairyPromoteSystem{
    .isMax = PetFairyCheckSystem::IsPromoteMax,
    .isAlike =
        [](const ItemInventoryData& target, const ItemInventoryData& other) {
          return other.ItemKey == target.ItemKey && other.TierLevel == target.TierLevel;
        },
    .grow = [](ItemInventoryData& target) { --target.TierLevel; },
    .gainsOf =
        [](const ItemInventoryData& before) {
          return PetFairyStatSystem::GetPromoteStatList(before.ItemKey, before.TierLevel);
        },
    .log = &ServerEventLogSystem::OnFairyPromoteLog,
    .loggedFrom = FairyTierEnum::SSR};

const FairyMerge PetFairyEnchantSystem{.isMax =
                                           [](int fairyId) {
                                             return !PetFairyCheckSystem::IsEnchantTargetLevelPass(fairyId) ||
                                                    PetFairyCheckSystem::IsEnchantLevelMax(fairyId);
                                           },
                                       .isAlike =
                                           [](const ItemInventoryData&, const ItemInventoryData& other) {
                                             return other.TierLevel == SettingSTO::PetFairyEnchantTargetTier;
                                           },
                                       .grow = [](ItemInventoryData& target) { ++target.EnchantLevel; },
                                       .gainsOf =
                                           [](const ItemInventoryData& before) {
                                             return PetFairyStatSystem::GetEnchantStatList(
                                                 before.TierLevel, before.EnchantLevel);
                                           },
                                       .log = &ServerEventLogSystem::OnFairyEnchantLog,
                                       .loggedFrom = FairyTierEnum::SR};

bool FairyMerge::IsMaterial(const ItemInventoryData& target, const ItemInventoryData& other) const {
  return &other != &target && PetFairyCheckSystem::IsExpendable(other) && isAlike(target, other);
}

FairyList FairyMerge::GetMaterialList(int fairyId) const {
  FairyList fairies = GetFairyList();
  const ItemInventoryData* target = GetPetFairyInventoryData(fairyId);
  std::erase_if(fairies,
                [&](const ItemInventoryData* fairy) { return !target || !IsMaterial(*target, *fairy); });
  return fairies;
}

bool FairyMerge::OnUpgrade(int fairyId, std::span<const int> materialIds) const {
  ItemInventoryData* target = GetPetFairyInventoryData(fairyId);
  if (!target || isMax(fairyId)) return false;
  const std::set<int> materials(materialIds.begin(), materialIds.end());
  const auto isMaterial = [&](int id) {
    const ItemInventoryData* other = GetPetFairyInventoryData(id);
    return other && IsMaterial(*target, *other);
  };
  if (materials.size() != kNeed || !std::ranges::all_of(materials, isMaterial)) return false;

  for (const int id : materials) PetFairyUseInventorySystem::OnUseFairy(id);
  grow(*target);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  PetFairyEquipSystem::OnStrengthChanged();
  if (target->TierLevel <= int(loggedFrom))
    (ServerManager::GetInstance().EventLogSys.*log)(target->ItemKey, target->TierLevel, target->EnchantLevel,
                                                    target->Level);
  return true;
}

// --- Dismantling

ItemList PetFairyDismantleResultSystem::GetDismantleItemList(int fairyId) {
  const ItemInventoryData* fairy = GetPetFairyInventoryData(fairyId);
  const PetFairyInfo* info = fairy ? GetFairyInfo(fairy->ItemKey) : nullptr;
  if (!info) return {};
  ItemList items = ItemPackSystem::GetItemPackList(info->Recipe_Base_Pack_Key);
  Append(items, PetFairyLevelUpSystem::GetLevelUpUseItemList(fairy->ItemKey, fairy->Level));
  return items;
}

ItemList PetFairyDismantleResultSystem::GetDismantleItemList(std::span<const int> fairyIds) {
  ItemList items;
  for (const int id : fairyIds) Append(items, GetDismantleItemList(id));
  return ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);
}

FairyList PetFairyDismantleResultSystem::GetDismantleList() {
  FairyList fairies = GetFairyList();
  std::erase_if(fairies,
                [](const ItemInventoryData* fairy) { return !PetFairyCheckSystem::IsExpendable(*fairy); });
  return PetFairySortSystem::GetSortAscByTier(std::move(fairies));
}

ItemList PetFairyDismantleResultSystem::OnDismantle(std::span<const int> fairyIds) {
  ItemList items;
  for (const int id : fairyIds) {
    const ItemInventoryData* fairy = GetPetFairyInventoryData(id);
    if (!fairy || !PetFairyCheckSystem::IsExpendable(*fairy)) continue;
    Append(items, GetDismantleItemList(id));
    PetFairyUseInventorySystem::OnUseFairy(id);
  }
  items = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items);
  ItemToInventorySystem::OnAddItemListToInventory(items);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  return items;
}

}  // namespace Tessera
