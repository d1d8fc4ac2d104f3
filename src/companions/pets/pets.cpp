#include "companions/pets/pets.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_chance.h"
#include "engine/random.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "stats/stat_manager.h"
#include "stats/stat_table.h"

namespace Tessera {

namespace {

constexpr std::string_view kBlankItem = "Item_Pet_Roulette_Bad_Choice";  // a play that won nothing
constexpr int kMaxEquipped = 3;
constexpr int kFirstGrownClass = 3;
constexpr int64_t kOutOfReach = 9999999999999;

OrderedMap<std::string, ItemInventoryData>& Pets() {
  return *GetData::PlayerInventoryData()->PetInventoryDic;
}

const ItemInventoryData* Held(std::string_view petKey) {
  const ItemInventoryData* pet = Pets().Find(petKey);
  return pet && pet->IsGet ? pet : nullptr;
}

void Report(std::string_view fault, std::string_view subject) {
  CustomLog::ErrorStop(std::string(fault) + std::string(subject));
}

void SetEquip(std::string_view petKey, bool isEquip) {
  ItemInventoryData* pet = Pets().Find(petKey);
  if (pet && pet->IsGet) pet->IsEquip = isEquip;
}

// Replaces `before` with `after` in the first slot that holds it.
void ReplaceInSlots(std::string_view before, std::string_view after) {
  for (auto& [slotNo, petKey] : PetDataInfoSystem::GetEquipPetArray())
    if (petKey == before) {
      petKey = after;
      return;
    }
}

std::string ByClass(std::string_view petKey, std::string PetInfo::*young, std::string PetInfo::*grown) {
  const PetInfo* info = PetDataInfoSystem::GetPetInfo(petKey);
  const ItemInventoryData* pet = Held(petKey);
  return info ? info->*(pet && pet->ClassLevel >= kFirstGrownClass ? grown : young) : "";
}

void Raise(std::string_view petKey, int ItemInventoryData::*step) {
  if (ItemInventoryData* pet = Pets().Find(petKey))
    ++(pet->*step);
  else
    Report("OnLevelUp Fault : ", petKey);
}

}  // namespace

// --- Table rows

const PetInfo* PetDataInfoSystem::GetPetInfo(std::string_view petKey) {
  const PetInfo* info = PetSTO::GetInstance().PetInfoDic.Find(petKey);
  if (!info) CustomLog::ErrorStop("GetPetInfo Fault Key");
  return info;
}

const PetUpgradeRowData* PetDataInfoSystem::GetUpgradeInfo(std::string_view petKey, int classLevel) {
  for (const PetUpgradeRowData& row : PetSTO::GetInstance().PetUpgradeList)
    if (row.Pet_Info_Key == petKey && row.Class_Level == classLevel) return &row;
  return nullptr;
}

const StatInfoData* PetDataInfoSystem::GetEquipStatInfo(std::string_view petKey) {
  const PetInfo* info = GetPetInfo(petKey);
  return info ? StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(info->Pet_Equip_Stat_Key) : nullptr;
}

std::vector<const StatInfoData*> PetDataInfoSystem::GetEndowmentStatList(std::string_view petKey) {
  std::vector<const StatInfoData*> stats;
  for (const PetUpgradeRowData& row : PetSTO::GetInstance().PetUpgradeList)
    if (row.Pet_Info_Key == petKey)
      stats.push_back(StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(row.Pet_Endowment_Stat_Key));
  return stats;
}

const PetMakerInfo* PetDataInfoSystem::GetMakeInfo(std::string_view exchangeKey) {
  return PetSTO::GetInstance().PetMakerInfoDic.Find(exchangeKey);
}

int64_t PetDataInfoSystem::GetExchangeNeedAmount(std::string_view exchangeKey,
                                                 std::string_view recipeItemKey) {
  const PetMakerInfo* info = GetMakeInfo(exchangeKey);
  if (!info) {
    Report("GetExchangeNeedAmount Fault Key : ", exchangeKey);
    return kOutOfReach;
  }
  const ItemList recipe = ItemPackSystem::GetItemPackList(info->Recipe_Pack_Key);
  const auto line = std::ranges::find(recipe, recipeItemKey, &ItemInventoryData::ItemKey);
  return line == recipe.end() ? kOutOfReach : line->Amount;
}

const PetRouletteInfo& PetDataInfoSystem::GetRouletteInfo() {
  return PetSTO::GetInstance().PetRouletteInfoDic.begin()->second;
}

const PetRouletteRewardRowData& PetDataInfoSystem::GetPickRouletteRewardData() {
  const auto& rows = PetSTO::GetInstance().PetRouletteRewardList;
  std::vector<double> weights;
  for (const PetRouletteRewardRowData& row : rows) weights.push_back(row.Select_Rate);
  return rows[size_t(GetChance::WeightRandomIndex(weights))];
}

// --- The player's pets

ItemInventoryData* PetDataInfoSystem::GetPetInventoryData(std::string_view petKey) {
  return Pets().Find(petKey);
}

int PetDataInfoSystem::GetPetLevel(std::string_view petKey) {
  const ItemInventoryData* pet = Held(petKey);
  return pet ? pet->Level : 0;
}

const PetUpgradeRowData* PetDataInfoSystem::GetPetUpgradeInfo(std::string_view petKey) {
  const ItemInventoryData* pet = Held(petKey);
  return pet ? GetUpgradeInfo(petKey, pet->ClassLevel) : nullptr;
}

const PetUpgradeRowData* PetDataInfoSystem::GetCurrentUpgradeInfo(std::string_view petKey) {
  return PetCheckSystem::IsHave(petKey) ? GetPetUpgradeInfo(petKey) : GetUpgradeInfo(petKey, 1);
}

std::string PetDataInfoSystem::GetPetStarGradeSprite(std::string_view petKey) {
  const ItemInventoryData* pet = Held(petKey);
  return pet ? ItemDataInfoSystem::GetItemStarGradeSprite(pet->ClassLevel) : "";
}

std::string PetDataInfoSystem::GetPetProfileIcon(std::string_view petKey) {
  return ByClass(petKey, &PetInfo::Class_1_Profile_Address, &PetInfo::Class_3_Profile_Address);
}

std::string PetDataInfoSystem::GetPetPicture(std::string_view petKey) {
  return ByClass(petKey, &PetInfo::Class_1_Animation_Idle_Address, &PetInfo::Class_3_Animation_Idle_Address);
}

std::string PetDataInfoSystem::GetPetMovePicture(std::string_view petKey) {
  return ByClass(petKey, &PetInfo::Class_1_Animation_Move_Address, &PetInfo::Class_3_Animation_Move_Address);
}

OrderedMap<int, std::string>& PetDataInfoSystem::GetEquipPetArray() {
  return *GetData::PlayerTitleData()->PetEquipSlotDic;
}

std::string PetDataInfoSystem::GetEquipPetKeyInArray(int slotNo) {
  const std::string* petKey = GetEquipPetArray().Find(slotNo);
  return petKey ? *petKey : "";
}

// --- Checks

bool PetCheckSystem::IsHave(std::string_view petKey) {
  return Held(petKey);
}

bool PetCheckSystem::IsEquip(std::string_view petKey) {
  const ItemInventoryData* pet = Pets().Find(petKey);
  return pet && pet->IsEquip;
}

bool PetCheckSystem::IsEquipSlotFull() {
  return std::ranges::count_if(Pets(), [](const auto& entry) { return entry.second.IsEquip; }) >=
         kMaxEquipped;
}

bool PetCheckSystem::IsNextStepLevelUpgradeTrue(std::string_view petKey) {
  return !IsMaxLevel(petKey);
}

// True at the class's maximum level and above it, because a new version may have lowered the maximum.
bool PetCheckSystem::IsNextStepClassUpgradeTrue(std::string_view petKey) {
  return IsMaxLevel(petKey);
}

bool PetCheckSystem::IsMaxLevel(std::string_view petKey) {
  const PetUpgradeRowData* row = PetDataInfoSystem::GetPetUpgradeInfo(petKey);
  return !row || PetDataInfoSystem::GetPetLevel(petKey) >= row->Level_Max;
}

bool PetCheckSystem::IsFullMaxLevel(std::string_view petKey) {
  const PetInfo* info = IsHave(petKey) ? PetDataInfoSystem::GetPetInfo(petKey) : nullptr;
  return !info || PetDataInfoSystem::GetPetLevel(petKey) >= info->Max_Level;
}

bool PetCheckSystem::IsMaxClassLevel(std::string_view petKey) {
  const PetInfo* info =
      FindOrReport(PetSTO::GetInstance().PetInfoDic, petKey, "IsMaxClassLevel Fault Key : ");
  const ItemInventoryData* pet = Held(petKey);
  return !info || !pet || pet->ClassLevel >= info->Max_Class_Level;
}

bool PetCheckSystem::IsOnceThenHave(std::string_view makerKey) {
  const PetMakerInfo* info = PetDataInfoSystem::GetMakeInfo(makerKey);
  return !info || (info->Is_Once && ItemGetInventorySystem::GetItemAmount(info->Make_Item_Key) > 0);
}

// --- Equipping

void PetEquipSystem::OnEquipToInventory(std::string_view petKey) {
  SetEquip(petKey, true);
}

void PetEquipSystem::OnEquipToSlotData(std::string_view petKey) {
  ReplaceInSlots("", petKey);
}

void PetEquipSystem::OnUnEquipToInventory(std::string_view petKey) {
  SetEquip(petKey, false);
}

void PetEquipSystem::OnUnEquipToSlotData(std::string_view petKey) {
  ReplaceInSlots(petKey, "");
}

void PetEquipClearSystem::OnSlotAllClear() {
  PetDataInfoSystem::GetEquipPetArray() = {{0, ""}, {1, ""}, {2, ""}};
}

void PetEquipClearSystem::OnEquipAllClear() {
  for (auto& [key, pet] : Pets()) pet.IsEquip = false;
}

// --- Growing

void PetLevelUpgradeSystem::OnLevelUp(std::string_view petKey) {
  Raise(petKey, &ItemInventoryData::Level);
}

void PetClassUpgradeSystem::OnClassUpAndLevelReset(std::string_view petKey) {
  Raise(petKey, &ItemInventoryData::ClassLevel);
}

void PetFoodPlaySystem::OnRewardListInsertBlank(ItemList& rewardList, size_t count) {
  while (rewardList.size() < count) {
    const int place = Chance().Whole(0, int(rewardList.size()) - 1);
    rewardList.insert(rewardList.begin() + place, {.ItemKey = std::string(kBlankItem), .Amount = 0});
  }
}

}  // namespace Tessera
