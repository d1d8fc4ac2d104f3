#include "companions/fairies/fairies.h"

#include <algorithm>
#include <tuple>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairy_world.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/text/language_system.h"
#include "growth/families.h"
#include "stats/sources/companion_stats.h"

namespace Tessera {

namespace {

constexpr int kMaxEquipped = 3;
constexpr int kFirstTierToEnchant = int(FairyTierEnum::SR);

std::list<ItemInventoryData>& Fairies() {
  return *GetData::PlayerInventoryData()->PetFairyInventoryList;
}

void Report(std::string_view fault, std::string_view subject) {
  CustomLog::ErrorStop(std::string(fault) + std::string(subject));
}

PetFairyTierInfo TierOf(const ItemInventoryData& fairy) {
  return PetFairyDataInfoSystem::GetFairyTierInfo(fairy.TierLevel);
}

template <class Order>
FairyList Sorted(FairyList fairies, Order order) {
  std::ranges::stable_sort(fairies, {}, [order](const ItemInventoryData* fairy) { return order(*fairy); });
  return fairies;
}

// Marks a fairy as equipped or not, and recalculates the hero's stats. If no fairy has this id, reports
// `fault` and returns false.
bool SetEquip(int fairyId, bool isEquip, std::string_view fault) {
  ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  if (!fairy) {
    Report(fault, std::to_string(fairyId));
    return false;
  }
  fairy->IsEquip = isEquip;
  PetFairyEquipSystem::OnStrengthChanged();
  return true;
}

}  // namespace

// --- Inventory and table

ItemInventoryData* PetFairyDataInfoSystem::GetPetFairyInventoryData(int fairyId) {
  const auto fairy = std::ranges::find(Fairies(), fairyId, &ItemInventoryData::ItemId);
  return fairy == Fairies().end() ? nullptr : &*fairy;
}

FairyList PetFairyDataInfoSystem::GetFairyList() {
  FairyList fairies;
  for (const ItemInventoryData& fairy : Fairies()) fairies.push_back(&fairy);
  return fairies;
}

int PetFairyDataInfoSystem::GetFairyHaveAmount() {
  return int(Fairies().size());
}

const PetFairyInfo* PetFairyDataInfoSystem::GetFairyInfo(std::string_view fairyKey) {
  return FindOrReport(PetFairySTO::GetInstance().PetFairyInfoDic, fairyKey, "GetFairyInfo > ");
}

PetFairyTierInfo PetFairyDataInfoSystem::GetFairyTierInfo(int tier) {
  for (const auto& [key, info] : PetFairySTO::GetInstance().PetFairyTierInfoDic)
    if (info.Tier_Level == tier) return info;
  Report("GetFairyTierInfo > ", std::to_string(tier));
  return {};
}

const PetFairyGachaInfo& PetFairyDataInfoSystem::GetFairyGachaInfo(std::string_view gachaKey) {
  static const PetFairyGachaInfo kNone;
  if (const PetFairyGachaInfo* info = PetFairySTO::GetInstance().PetFairyGachaInfoDic.Find(gachaKey))
    return *info;
  Report("GetFairyGachaInfo Fault Key : ", gachaKey);
  return kNone;
}

int PetFairyDataInfoSystem::GetFairyStartTier(std::string_view fairyKey) {
  const PetFairyInfo* info = GetFairyInfo(fairyKey);
  return info ? info->Pet_Tier_Start : int(FairyTierEnum::N);
}

std::string PetFairyDataInfoSystem::GetPetFairyTierNameByTierLevel(int tierLevel) {
  const bool isTier = tierLevel > 0 && tierLevel < EnumCount<FairyTierEnum>();
  return isTier ? std::string(EnumName(FairyTierEnum(tierLevel))) : "";
}

std::string PetFairyDataInfoSystem::GetFullProfileImage(std::string_view fairyKey) {
  if (IsBlank(fairyKey)) return std::string(SettingSTO::PetFairyDefaultFullProfileAddress);
  const PetFairyInfo* info = GetFairyInfo(fairyKey);
  return info ? info->Full_Profile_Address : "";
}

std::string PetFairyDataInfoSystem::GetPetFairyFamilyIcon(std::string_view fairyKey) {
  const PetFairyInfo* info = GetFairyInfo(fairyKey);
  return info ? AbilityFamilySystem::GetFamilyIcon(ElementalEnum(info->Elemental_Type)) : "";
}

// --- Checks

bool PetFairyCheckSystem::IsHavePetFairy(int fairyId) {
  return PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
}

bool PetFairyCheckSystem::IsExpendable(const ItemInventoryData& fairy) {
  return !fairy.IsEquip && !fairy.IsLock;
}

bool PetFairyCheckSystem::IsEquipFull() {
  return std::ranges::count(Fairies(), true, &ItemInventoryData::IsEquip) >= kMaxEquipped;
}

bool PetFairyCheckSystem::IsAlreadyEquipItemKey(int fairyId) {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  return fairy && std::ranges::any_of(Fairies(), [fairy](const ItemInventoryData& other) {
           return other.IsEquip && other.ItemKey == fairy->ItemKey;
         });
}

bool PetFairyCheckSystem::IsInventoryMaxAfterGacha(int count) {
  return PetFairyDataInfoSystem::GetFairyHaveAmount() + count > SettingSTO::PetFairyInventoryMax;
}

bool PetFairyCheckSystem::IsMaxLevel(int fairyId) {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  return !fairy || fairy->Level >= TierOf(*fairy).Max_Upgrade_Level;
}

bool PetFairyCheckSystem::IsPromoteMax(int fairyId) {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  const PetFairyInfo* info = fairy ? PetFairyDataInfoSystem::GetFairyInfo(fairy->ItemKey) : nullptr;
  return !info || info->Pet_Tier_Max >= fairy->TierLevel;
}

bool PetFairyCheckSystem::IsEnchantLevelMax(int fairyId) {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  return !fairy || fairy->EnchantLevel >= TierOf(*fairy).Max_Enchant_Level;
}

bool PetFairyCheckSystem::IsEnchantTargetLevelPass(int fairyId) {
  const ItemInventoryData* fairy = PetFairyDataInfoSystem::GetPetFairyInventoryData(fairyId);
  return fairy && fairy->TierLevel <= kFirstTierToEnchant;
}

// --- Sorting

FairyList PetFairySortSystem::GetSortDefaultByTierEnchantLevel(FairyList fairies) {
  return Sorted(std::move(fairies), [](const ItemInventoryData& fairy) {
    return std::tuple(fairy.TierLevel, std::string_view(fairy.ItemKey), -fairy.EnchantLevel, -fairy.Level);
  });
}

FairyList PetFairySortSystem::GetSortAscByTier(FairyList fairies) {
  return Sorted(std::move(fairies), [](const ItemInventoryData& fairy) {
    return std::tuple(-fairy.TierLevel, std::string_view(fairy.ItemKey));
  });
}

FairyList PetFairySortSystem::GetSortByEnchantLevel(FairyList fairies) {
  return Sorted(std::move(fairies), [](const ItemInventoryData& fairy) {
    return std::tuple(-fairy.EnchantLevel, std::string_view(fairy.ItemKey), fairy.TierLevel, -fairy.Level);
  });
}

FairyList PetFairySortSystem::GetSortByLevel(FairyList fairies) {
  return Sorted(std::move(fairies), [](const ItemInventoryData& fairy) {
    return std::tuple(-fairy.Level, std::string_view(fairy.ItemKey), fairy.TierLevel, -fairy.EnchantLevel);
  });
}

FairyList PetFairySortSystem::GetSortFairyId(FairyList fairies) {
  return Sorted(std::move(fairies), [](const ItemInventoryData& fairy) { return fairy.ItemId; });
}

// --- Adding and removing

void PetFairyToInventorySystem::OnAddItemListToInventory(const std::vector<std::string>& fairyKeys) {
  for (const std::string& key : fairyKeys)
    Fairies().push_back({.ItemKey = key,
                         .ItemId = ++GetData::PlayerInventoryData()->PetFairyLastId,
                         .ItemType = ItemTypeEnum::PetFairy,
                         .IsGet = true,
                         .Amount = 1,
                         .Level = 1,
                         .TierLevel = PetFairyDataInfoSystem::GetFairyStartTier(key)});
}

void PetFairyUseInventorySystem::OnUseFairy(int fairyId) {
  const auto fairy = std::ranges::find(Fairies(), fairyId, &ItemInventoryData::ItemId);
  if (fairy != Fairies().end()) Fairies().erase(fairy);
}

// --- Equipping

bool PetFairyEquipSystem::OnFairyEquip(int fairyId) {
  if (PetFairyCheckSystem::IsEquipFull()) {
    Alert::FlowNotice::Key("Lang_Pet_Fairy_Alert_Equip_Full");
    return false;
  }
  if (PetFairyCheckSystem::IsAlreadyEquipItemKey(fairyId)) return false;
  if (!SetEquip(fairyId, true, "OnFairyEquip Fault Key > ")) return false;
  PetFairySpawnSystem::OnPetCreateAndStart(*WorldManager::GetInstance().PlayerEnt, fairyId);
  return true;
}

void PetFairyEquipSystem::OnFairyUnEquip(int fairyId) {
  if (SetEquip(fairyId, false, "OnFairyUnEquip Fault Key > "))
    PetFairySpawnSystem::OnPetRelease(*WorldManager::GetInstance().PlayerEnt, fairyId);
}

void PetFairyEquipSystem::OnStrengthChanged() {
  StatPetFairyEquipToStatDicSystem::SetPetEquipStatCalculateToDic();
}

}  // namespace Tessera
